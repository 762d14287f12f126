/**
 * Lays out the aisles and shelves from which the guides are cut, and holds the guides' standing
 * texts. A shelf names just its first food, and the catalogue's order decides what follows, so a
 * new shelf takes its foods from the one it falls within. Moving a shelf to another aisle doesn't
 * change what it holds. The order of the aisles, and of the shelves in an aisle, sets the order on
 * the page and the ids, so inserting one renumbers those after it. Each first food has to be
 * spelled as in the catalogue, where it is looked up by name.
 */
type Aisle = {
  /**
   * Also the source of the category's slug, so a new name changes its address. Two aisles must not
   * come to the same slug, because the lookup takes the first match.
   */
  name: string;
  /**
   * The picture's full name, whichever set it comes from: 'plan-03-eggs', 'article-drinks' or a
   * dish such as 'greek-salad'. Unlike the features' pictures, it gets no prefix added.
   */
  picture: string;
  /** Each shelf by its first food. It holds the diary's foods from there up to the next shelf's first. */
  shelves: Record<string, string>;
  /** Texts by their titles. */
  tips?: Record<string, string>;
};

/** A guide's categories are the aisles that hold any of its foods. */
export const aisles: Aisle[] = [
  {
    name: 'Fruit',
    picture: 'plan-10-fruit',
    shelves: { 'Fruit bowl': 'Apple', Berries: 'Strawberries', 'More fruit': 'Cherries' },
    tips: {
      'In plain sight':
        'A bowl on the table gets eaten. A bag at the back of the fridge gets found in March.',
      'Think frozen': 'Frozen berries cost less and thaw overnight on top of your yogurt.',
    },
  },
  {
    name: 'Dried and tinned fruit',
    picture: 'plan-17-cooked-fruit',
    shelves: { Dried: 'Dried apricots', Tinned: 'Tinned peaches in juice' },
  },
  {
    name: 'Vegetables',
    picture: 'plan-09-vegetables',
    shelves: {
      'Everyday favourites': 'Broccoli',
      Salad: 'Tomato',
      'For the pan': 'Red pepper',
      'Roots and squashes': 'Beetroot',
      'Something different': 'Sweetcorn',
    },
    tips: {
      'Veg first': 'Fill a third of the plate with vegetables before anything else goes on it.',
      'Roast a tray': 'Sunday’s spare vegetables are Monday’s soup.',
      'Snack ready': 'Keep cut carrots and peppers in a tub, at eye level.',
    },
  },
  { name: 'From the deli', picture: 'greek-salad', shelves: { 'Salad extras': 'Olives', Dips: 'Falafel' } },
  {
    name: 'Potatoes',
    picture: 'plan-07-potatoes',
    shelves: { Potatoes: 'Potatoes boiled' },
    tips: { 'Keep the skin': 'That is where most of the fibre is, and it saves the peeling.' },
  },
  {
    name: 'Pasta, rice and grains',
    picture: 'plan-06-pasta-rice-grains',
    shelves: {
      Rice: 'White rice',
      'Pasta and noodles': 'Pasta',
      Grains: 'Couscous',
      'Fresh pasta': 'Gnocchi',
    },
  },
  {
    name: 'Beans, peas and lentils',
    picture: 'plan-08-beans-peas-lentils',
    shelves: { Pulses: 'Baked beans' },
    tips: { 'Go halves': 'Swap half the mince for lentils, and dinner goes twice as far.' },
  },
  {
    name: 'Bread',
    picture: 'plan-14-wholemeal-bread',
    shelves: { 'Loaves and rolls': 'Wholemeal bread', Flatbreads: 'Wholemeal pitta', Teatime: 'Crumpet' },
    tips: { 'Slice by slice': 'Keep the loaf in the freezer, and take out only what you have planned.' },
  },
  { name: 'Crispbreads', picture: 'plan-18-crispbreads', shelves: { Crispbreads: 'Crispbread' } },
  {
    name: 'Cereals',
    picture: 'plan-15-high-fibre-cereal',
    shelves: { Cereals: 'Porridge oats', Bars: 'Crispa bar' },
    tips: { 'Weigh it once': 'Then find the cup that holds just that much, and leave it in the box.' },
  },
  {
    name: 'Milk',
    picture: 'plan-11-milk',
    shelves: { Milk: 'Skimmed milk' },
    tips: { 'The morning jug': 'Measure the day’s milk at breakfast, and pour every cup from that.' },
  },
  {
    name: 'Dairy-free drinks',
    picture: 'plan-13-dairy-free',
    shelves: { Drinks: 'Soya drink without sugar' },
  },
  {
    name: 'Cheese',
    picture: 'plan-12-cheese',
    shelves: { Cheese: 'Cheddar cheese', 'Soft cheese': 'Cottage cheese' },
    tips: {
      'Grate it': 'The same piece covers twice the toast.',
      'Go strong': 'A little mature cheese tastes of more than a lot of mild.',
    },
  },
  {
    name: 'Yogurt and cream',
    picture: 'plan-05-fat-free-dairy',
    shelves: { 'Cream and butter': 'Single cream', Yogurt: 'Fat-free natural yogurt' },
  },
  { name: 'Eggs', picture: 'plan-03-eggs', shelves: { Eggs: 'Egg boiled' } },
  {
    name: 'Meat and poultry',
    picture: 'plan-01-meat-and-poultry',
    shelves: {
      Poultry: 'Chicken breast without skin',
      Beef: 'Beef mince 5% fat',
      'Pork and lamb': 'Pork loin steak lean',
      'From the butcher': 'Pork sausage',
    },
    tips: { 'Trim first': 'Kitchen scissors take off skin and fat faster than any knife.' },
  },
  {
    name: 'Fish',
    picture: 'plan-02-fish',
    shelves: { Fish: 'Salmon fillet', Seafood: 'Prawns', Coated: 'Fish fingers' },
  },
  { name: 'Plant proteins', picture: 'plan-04-plant-proteins', shelves: { 'Meat-free': 'Tofu plain' } },
  {
    name: 'Nuts and seeds',
    picture: 'plan-16-nuts-and-seeds',
    shelves: { Nuts: 'Almonds', Seeds: 'Pumpkin seeds', Butters: 'Peanut butter' },
  },
  { name: 'Oils', picture: 'plan-25-fats-and-oils', shelves: { Oils: 'Olive oil' } },
  {
    name: 'Sauces and spreads',
    picture: 'plan-22-condiments',
    shelves: { Sauces: 'Tomato ketchup', 'Jams and jars': 'Honey' },
  },
  {
    name: 'Cakes, biscuits and puddings',
    picture: 'plan-21-cakes-and-biscuits',
    shelves: { Cakes: 'Banana bread', Puddings: 'Cheesecake', Biscuits: 'Digestive biscuit' },
    tips: { 'Use a plate': 'Take what you planned, shut the tin and sit down to enjoy it.' },
  },
  {
    name: 'Sweets and chocolate',
    picture: 'plan-28-sweets-and-chocolates',
    shelves: { Chocolate: 'Milk chocolate', Ices: 'Chocolate ice cream', Sweets: 'Jelly without sugar' },
  },
  { name: 'Crisps and snacks', picture: 'plan-23-crisps-and-snacks', shelves: { Snacks: 'Salted crisps' } },
  {
    name: 'Ready meals and takeaways',
    picture: 'plan-26-ready-meals',
    shelves: {
      Meals: 'Cheese and tomato pizza',
      Lunches: 'Tomato soup',
      'Takeaways and sides': 'Spring roll',
    },
  },
  {
    name: 'Drinks',
    picture: 'article-drinks',
    shelves: { 'Hot and cold': 'Water', 'At the bar': 'Red wine' },
  },
];

/**
 * Opens a guide, above its list of categories. The keys are the same kinds as in descriptions, and
 * a guide's kind is used to index both, so a kind added to one needs a text in the other. The text
 * for bonavits serves the three bonavit guides and the general bonavits page, so it can't speak of
 * a single nutrient.
 */
export const introductions = {
  zerofood:
    'These are the foods to build every meal on. Eat them until you feel comfortably full, with no weighing and no counting.',
  bonavits:
    'A few measured foods each day bring you calcium, fibre and healthy fats. Pick your favourites, and weigh them.',
  kivos:
    'Everything else has a value in Kivos, so nothing is forbidden. See what a portion costs, and spend on what you love.',
};

/**
 * Shown with a single category, and repeated for each category of that kind. These keys also
 * define the type of a guide's kind, so renaming one has to be followed in the guides and in
 * introductions.
 */
export const descriptions = {
  zerofood: 'Enjoy these freely, plain or cooked without fat.',
  bonavits: 'Each portion here is one choice. Any more of it counts as Kivos.',
  kivos: 'The number beside each food is its Kivos, for the portion shown.',
};

/**
 * Added to a shelf of the kivos guide when at least one food held there has a brand name. It is
 * passed on as it stands, without paragraphs(), so it carries its own markup.
 */
export const brandsDiffer = '<i>Brands differ, so scan the packet if you can.</i>';
