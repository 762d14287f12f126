import type { Fake } from '../phone/device';
import { granted, SharedObject } from '../phone/expoObjects';
import { ask } from './permissions';

const base64 =
  'iVBORw0KGgoAAAANSUhEUgAAAAEAAAABCAYAAAAfFcSJAAAADUlEQVR42mP8z8BQDwAEhQGAhKmMIQAAAABJRU5ErkJggg==';
const photo = { uri: 'file:///photos/photo.png', width: 1200, height: 900, base64 };

/** The member always chooses the same small photo. */
export default ((host) => {
  const { model, clock, problems } = host;

  /** Android cancels the work of an object that nothing holds. One that is released afterwards was surely held. */
  abstract class Worker extends SharedObject {
    private isReleased = false;

    release() {
      this.isReleased = true;
    }

    protected async work<Result>(result: Result): Promise<Result> {
      await new Promise<void>((resolve) => clock.after(1, resolve));
      if (this.isReleased) throw new Error('The work on a photo was cancelled');
      clock.after(100, () => {
        if (!this.isReleased)
          problems.push('A photo may be refused: nothing holds the object that works on it');
      });
      return result;
    }
  }

  class Picture extends Worker {
    width = photo.width;
    height = photo.height;
    saveAsync = () => this.work(photo);
  }

  class Context extends Worker {
    constructor(private source: unknown) {
      super();
    }

    crop = () => this;
    resize = () => this;
    rotate = () => this;
    flip = () => this;
    renderAsync = async () => {
      if (String(this.source).endsWith('.heic')) throw new Error('The image context has been lost');
      return this.work(new Picture());
    };
  }

  const answerWith = (uri: string) => {
    // What opens the system's picker was tied to the window that the app started in.
    if (host.isWindowRenewed) throw new Error('Attempting to launch an unregistered ActivityResultLauncher');
    return { canceled: false, assets: [{ ...photo, uri, type: 'image', mimeType: 'image/png' }] };
  };
  /**
   * In an iPhone's library it is a screenshot with more colours than the editor can take. It is copied as it is,
   * unless the app asks for what all can read.
   */
  const choose = async (options: { preferredAssetRepresentationMode?: string }) =>
    answerWith(
      model.platform === 'ios' && options.preferredAssetRepresentationMode !== 'compatible'
        ? 'file:///photos/photo.heic'
        : photo.uri,
    );
  const { width, height } = photo;
  return {
    modules: {
      ImageLoader: {
        getSize: async () => (model.platform === 'ios' ? [width, height] : { width, height }),
        prefetchImage: async () => true,
      },
      RNViewShot: {
        captureRef: async (_tag: number, { result }: { result: string }) =>
          ({ base64, 'data-uri': `data:image/png;base64,${base64}` })[result] ?? photo.uri,
      },
    },
    expoModules: {
      ExponentImagePicker: {
        launchCameraAsync: async () => answerWith(photo.uri),
        launchImageLibraryAsync: choose,
        getCameraPermissionsAsync: granted,
        requestCameraPermissionsAsync: ask(host),
        getMediaLibraryPermissionsAsync: granted,
        requestMediaLibraryPermissionsAsync: ask(host),
      },
      ExpoImageManipulator: { Context, Image: Picture, manipulate: (source: unknown) => new Context(source) },
      ExpoMediaLibrary: { getPermissionsAsync: granted, requestPermissionsAsync: ask(host) },
    },
  };
}) satisfies Fake;
