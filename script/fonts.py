#!/usr/bin/env python3
"""Cuts the text fonts of assets/fonts out of their open-licence sources.

Needs Debian's fonttools and python3-brotli, and a folder where these packages are installed:
@expo-google-fonts/{roboto,source-serif-4,hind,nunito,kaushan-script} @fontsource-variable/source-serif-4
Usage: fonts.py FOLDER/node_modules
"""
import sys
from pathlib import Path

from fontTools.merge import Merger
from fontTools.pens.recordingPen import DecomposingRecordingPen
from fontTools.pens.transformPen import TransformPen
from fontTools.pens.boundsPen import BoundsPen
from fontTools.pens.ttGlyphPen import TTGlyphPen
from fontTools.subset import Options, Subsetter
from fontTools.ttLib import TTFont
from fontTools.varLib.instancer import instantiateVariableFont

PACKAGES = Path(sys.argv[1])
OUT = Path(__file__).parent.parent / 'assets/fonts'

# English with its guests' names (Latin-1, Welsh, Polish), fractions and the typographer's marks.
CHARACTERS = [*range(0x20, 0x7F), *range(0xA0, 0x100), *map(ord, 'ŒœŴŵŶŷŸĄąĆćĘęŁłŃńŚśŹźŻż–—‘’‚“”„•…′″‹›€™−⅓⅔')]


def static(package, cut):
    return TTFont(next((PACKAGES / '@expo-google-fonts' / package / cut).glob('*.ttf')))


def headline(weight):
    """The serif as drawn for large sizes, which only the variable font has."""
    parts = []
    for alphabet in ('latin', 'latin-ext'):
        file = f'source-serif-4-{alphabet}-standard-normal.woff2'
        font = TTFont(PACKAGES / '@fontsource-variable/source-serif-4/files' / file)
        font = instantiateVariableFont(font, {'wght': weight, 'opsz': 40})
        font.flavor = None
        parts.append(OUT / f'.{alphabet}.ttf')
        cut_to(font, CHARACTERS)
        font.save(parts[-1])
    font = Merger().merge([str(part) for part in parts])
    for part in parts:
        part.unlink()
    return font


def contours(glyphs, name):
    """The closed lines of a glyph, each a list of pen commands."""
    pen = DecomposingRecordingPen(glyphs)
    glyphs[name].draw(pen)
    found = [[]]
    for command in pen.value:
        found[-1].append(command)
        if command[0] == 'closePath':
            found.append([])
    return found[:-1]


def play(shape, pen):
    for contour in shape:
        for command, points in contour:
            getattr(pen, command)(*points)


def bounds(shape):
    pen = BoundsPen(None)
    play(shape, pen)
    return pen.bounds


def add_thirds(font):
    """Food portions come in thirds, which few fonts draw: put them together from ½ and ³."""
    cmap = font.getBestCmap()
    if 0x2153 in cmap:
        return
    glyphs = font.getGlyphSet()
    half = contours(glyphs, cmap[0xBD])
    bar = max(half, key=lambda contour: bounds([contour])[3] - bounds([contour])[1])

    def middle(contour):
        left, _, right, _ = bounds([contour])
        return left + right

    one = [contour for contour in half if middle(contour) < middle(bar)]
    two = [contour for contour in half if middle(contour) > middle(bar)]
    three = contours(glyphs, cmap[0xB3])

    def place(shape, pen, left, bottom):
        x, y, _, top = bounds(shape)
        scale = (bounds(two)[3] - bounds(two)[1]) / (top - y)
        play(shape, TransformPen(pen, (scale, 0, 0, scale, left - x * scale, bottom - y * scale)))

    for code, name, numerator in ((0x2153, 'onethird', one), (0x2154, 'twothirds', two)):
        pen = TTGlyphPen(None)
        place(numerator, pen, *bounds(one)[:2])
        play([bar], pen)
        place(three, pen, *bounds(two)[:2])
        font['glyf'][name] = pen.glyph()
        font['hmtx'][name] = font['hmtx'][cmap[0xBD]]
        for table in font['cmap'].tables:
            if table.isUnicode():
                table.cmap[code] = name
    font.setGlyphOrder(font['glyf'].glyphOrder)


def cut_to(font, characters):
    options = Options()
    options.layout_features = ['kern', 'mark', 'ccmp', 'locl']
    options.hinting = False
    options.name_IDs = [0, 13, 14]
    options.notdef_outline = True
    subsetter = Subsetter(options)
    subsetter.populate(unicodes=characters)
    subsetter.subset(font)


def save(font, file, family=None, post_script=None):
    """The phones find a font by different names: Android by its file's, iOS by its family's."""
    add_thirds(font)
    cut_to(font, CHARACTERS)
    family = family or file
    names = font['name']
    for name_id, text in ((1, family), (2, 'Regular'), (3, file), (4, family), (6, post_script or file)):
        names.setName(text, name_id, 3, 1, 0x409)
    font.save(OUT / f'{file}.ttf')


save(static('roboto', '300Light'), 'Roboto-Light')
save(static('roboto', '300Light_Italic'), 'Roboto-LightItalic')
save(static('roboto', '400Regular'), 'Roboto-Regular')
save(static('roboto', '500Medium'), 'Roboto-Medium')
save(headline(450), 'TiemposHeadline-Regular')
save(headline(700), 'TiemposHeadline-Bold')
save(static('source-serif-4', '400Regular'), 'TiemposText-Regular')
save(static('source-serif-4', '400Regular_Italic'), 'TiemposText-RegularItalic')
save(static('source-serif-4', '600SemiBold'), 'TiemposText-SemiBold', 'TiemposText-Semibold', 'TiemposText-Semibold')
save(static('source-serif-4', '600SemiBold_Italic'), 'TiemposText-SemiBoldItalic', 'TiemposText-SemiboldItalic', 'TiemposText-SemiboldItalic')
save(static('kaushan-script', '400Regular'), 'HVScript-Regular', 'HV Script')
save(static('hind', '400Regular'), 'Calibre-Regular', 'Calibre')
save(static('hind', '500Medium'), 'Calibre-Medium')
save(static('hind', '700Bold'), 'Calibre-Bold')
save(static('nunito', '800ExtraBold'), 'HVSans-Regular', 'Halvora Sans')
