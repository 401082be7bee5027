/*
 * Turns the fields and functions of a described class into pieces and finds sizes and places for
 * them. The constructor needs its order: parts first, then handlers, which look for their buttons
 * among them, then the looks that depend on other pieces, then partners, and last a sort by look.
 * arrange() measures pieces, fills rows and returns their height; for a section inside, measure()
 * calls arrange() on that one, so sizes come from the inside out. The filter for handlers that get
 * a button stands at the end.
 */
#include "engine/widgets/DerivedSection.h"

#include "engine/anim/ClipPlayer.h"
#include "engine/anim/SpriteAnimator.h"
#include "engine/anim/StateAnimator.h"
#include "engine/camera/Collider.h"
#include "engine/sound/SoundSource.h"
#include "engine/store/Resources.h"
#include "engine/widgets/DerivedTemplate.h"
#include "engine/widgets/Kit.h"
#include "engine/widgets/Widgets.h"

namespace derived {

namespace {

constexpr int usualCount = 3, mostCount = 100;  // of the parts in a list
constexpr int deepest = 3;
constexpr float cardText = 15, cardWidth = 170, panelWidth = 400;

struct Rule {
  const Type& (*type)();
  Look look;
};
// The first that fits counts. Cameras and roots belong to the scene.
const Rule rules[] = {
    {&Label::described, Look::Value},
    {&Widget::described, Look::Picture},
    {&Slider::described, Look::Bar},
    {&CheckBox::described, Look::Check},
    {&TextInput::described, Look::Input},
    {&PopupList::described, Look::Choice},
    {&Grid::described, Look::Grid},
    {&Button::described, Look::Button},
    {&ClickListener::described, Look::Button},
};

// What stands on a plain node.
constexpr const Type& (*bare[])() = {
    &BoxCollider::described,   &Panel::described,          &Tween::described,
    &SpringMover::described,   &Drawable::described,       &ClipPlayer::described,
    &StateAnimator::described, &SpriteAnimator::described, &SoundSource::described};

bool contains(std::string_view name, std::initializer_list<std::string_view> words) {
  return std::ranges::any_of(words, [&](auto word) { return name.find(word) != name.npos; });
}
bool isCopied(std::string_view name) {
  // The first letter is left out so that "Prefab" and "prefab" both fit.
  return name.starts_with("pfb") || contains(name, {"Pfb", "refab", "emplate"});
}
bool isLongText(std::string_view name) {
  return contains(name, {"Desc", "Dsc", "Info", "Intro", "Message", "Msg", "Hint", "Notice", "Rule",
                         "Context"});
}

const Rule* ruleFor(const Type& type) {
  const auto rule =
      std::ranges::find_if(rules, [&](const Rule& one) { return type.is(one.type()); });
  return rule == std::end(rules) ? nullptr : rule;
}

// None for assets, and for services of the scene that code finds by itself.
std::optional<Look> lookOf(std::string_view name, const Type& type) {
  if (const Rule* const rule = ruleFor(type))
    return rule->look == Look::Value && isLongText(name) ? Look::Text : rule->look;
  if (type.mark<HoldsCards>()) return Look::Grid;
  if (type.is(typeOf<Node>())) {
    // The order decides: "btnPrefab" is a button, but "rootPrefab" is a copied node and not a
    // place.
    return name.starts_with("btn")    ? Look::Button
           : isCopied(name)           ? Look::Bare
           : name.starts_with("root") ? Look::Place
                                      : Look::Marker;
  }
  if (std::ranges::any_of(bare, [&](const auto& one) { return type.is(one()); })) return Look::Bare;
  if (type.is(typeOf<Component>()) && isPartOfScreen(type)) return Look::Section;
  return std::nullopt;
}

// Looks of one group may share a row. Place goes with pictures, and Value to Choice are all
// fields.
int group(Look look) {
  if (look == Look::Place) return static_cast<int>(Look::Picture);
  return static_cast<int>(look >= Look::Value && look <= Look::Choice ? Look::Value : look);
}
bool isCentered(Look look) { return group(look) != static_cast<int>(Look::Value); }

std::string_view lastName(std::string_view path) { return path.substr(path.rfind('/') + 1); }

// The parts of "prices2/txtAmount" tell of the second price.
std::string captionOf(const std::string& path) {
  std::string caption = DerivedTemplate::caption(path);
  const std::size_t slash = path.rfind('/');
  if (slash == path.npos) return caption;
  // In "prices2/txtAmount" the slash is at 7 and the last character before it that is no digit at
  // 5, so digits is 6 and " 2" is added. Without a number digits equals slash.
  const std::size_t digits = path.find_last_not_of("0123456789", slash - 1) + 1;
  return digits < slash ? caption + " " + path.substr(digits, slash - digits) : caption;
}

}  // namespace

// Widgets may also be held in records, such as the two sides of a result.
static bool holdsWidgets(const Type& type, int records) {
  return std::ranges::any_of(type.fields, [records](const Field& field) {
    const ValueType& one = field.type->element ? *field.type->element : *field.type;
    const Type* const part = Type::find(one.name);
    if (!part) return false;
    // The count falls by one with each record, which also ends the search in records that hold
    // themselves by way of a list. From isPartOfScreen() it reaches a record inside a record, no
    // deeper.
    if (one.kind == Kind::Record) return records > 0 && holdsWidgets(*part, records - 1);
    return one.kind == Kind::Ref && (ruleFor(*part) || part->mark<HoldsCards>());
  });
}

bool isPartOfScreen(const Type& type) { return holdsWidgets(type, 2); }

bool scrollsItself(const Piece& piece) {
  const auto* const mark = piece.type ? piece.type->mark<HoldsCards>() : nullptr;
  return mark && mark->scrolls;
}

// Collecting

Section::Section(const Type& type, const ValueMap& refinement, const Section* outer)
    : type_(type), refinement_(refinement), outer_(outer) {
  for (const Field& field : type.fields) {
    if (field.part) addPart(field);
  }
  addHandlers();
  for (Piece& piece : pieces) {
    // What has other parts below it is only their holder; a label below a button is its caption.
    const auto isAbove = [&](const Piece& other) {
      // The slash keeps "btnBuy2" from standing below "btnBuy".
      return other.name.starts_with(piece.name + "/");
    };
    if (piece.look == Look::Marker && std::ranges::any_of(pieces, isAbove)) piece.look = Look::Bare;
    if (piece.look != Look::Button) continue;
    for (Piece& other : pieces) {
      if (isAbove(other) && other.look == Look::Value) other.look = Look::Inside;
    }
  }
  putTogether();
  // Stable, so that pieces of one look keep the order in which they were collected. Section comes
  // before Grid, which measure() needs.
  std::ranges::stable_sort(pieces, {}, &Piece::look);
}

// What belongs to one thing takes one place.
void Section::putTogether() {
  const auto join = [&](Piece& piece, const auto& fits) {
    const auto partner =
        std::ranges::find_if(pieces, [&](const Piece& one) { return !one.fixed && fits(one); });
    if (partner == pieces.end()) return;
    // Leaves an empty piece behind, as erasing here would upset the loop over pieces. Being Bare,
    // it doesn't flow and isn't joined again; the nameless ones go at the end.
    piece.partner = std::make_shared<Piece>(std::exchange(*partner, Piece()));
  };
  for (Piece& piece : pieces) {
    if (!piece.flows() || piece.fixed) continue;
    if (piece.look == Look::Value) {  // the icon of a number
      join(piece, [&](const Piece& one) {
        return one.look == Look::Picture && one.flows() && one.caption == piece.caption;
      });
    } else if (piece.look == Look::Grid && !scrollsItself(piece)) {
      // Joining moves the panel out, so it serves one grid.
      join(piece, [](const Piece& one) { return one.type && one.type->is(typeOf<ScrollPanel>()); });
    }
  }
  std::erase_if(pieces, [](const Piece& piece) { return piece.name.empty(); });
}

void Section::addPart(const Field& field, const std::string& above) {
  const std::string name = above + (field.path.empty() ? field.name : field.path);
  const bool isList = field.type->kind == Kind::List || field.type->kind == Kind::Array;
  if (!isList) return addPiece(name, field, *field.type);
  const Value* wished = wish(field.name);
  const int count = wished && wished->isNumber() ? wished->as<int>() : usualCount;
  // Entries count from 1. Without a wish a list "slots" gives slots1 to slots3; a wish of 250
  // stops at 100, and 0 makes none.
  for (int i = 1; i <= std::min(count, mostCount); ++i)
    addPiece(name + std::to_string(i), field, *field.type->element);
}

void Section::addPiece(const std::string& name, const Field& field, const ValueType& value) {
  const Type* type = Type::find(value.name);
  if (type && value.kind == Kind::Record) {
    for (const Field& inner : type->fields) addPart(inner, name + "/");
    return;
  }
  const auto look = type && value.kind == Kind::Ref ? lookOf(field.name, *type) : std::nullopt;
  if (!look) return;

  Piece piece;
  piece.look = *look;
  piece.name = name;
  piece.caption = captionOf(name);
  piece.fixed = field.path.find('/') != name.npos;
  piece.copied = isCopied(field.name);
  if (!type->is(typeOf<Node>())) piece.type = type;
  if (look == Look::Section) {
    piece.model = Resources::load<Node>("parts/" + std::string(type->shortName()));
    int depth = 1;
    // Goes outwards, counting this section as 1. A part is dropped if a section around it is of
    // its class, which would nest without end, or if this section is already the third level. A
    // loaded model needs no walk.
    for (const Section* above = this; above && !piece.model; above = above->outer_, ++depth) {
      if (above->type_.is(*type) || depth == deepest) return;  // the screen itself, see begin()
    }
    // The inner section keeps the address of this one, so a Section must stay where it was built.
    if (!piece.model) piece.inner = std::make_shared<Section>(*type, refinement_, this);
  }
  refine(piece);
  pieces.push_back(std::move(piece));
}

void Section::refine(Piece& piece) const {
  // Only the last part of the path counts, so "left/txtName" and "right/txtName" share an entry.
  const Value* wished = wish(lastName(piece.name));
  const ValueMap* entry = wished ? wished->map() : nullptr;
  if (!entry) return;
  piece.placed = entry->contains("at");
  if (const Value* text = entry->find("text")) piece.caption = text->text();
  const Value* size = entry->find("size");
  if (size && size->list() && size->list()->size() == 2)
    piece.wish = Vec2{(*size->list())[0].as<float>(), (*size->list())[1].as<float>()};
}

void Section::addHandlers() {
  for (const Function& function : type_.functions) {
    if (!DerivedTemplate::isForPlayers(function)) continue;
    const std::string caption = DerivedTemplate::caption(function.name);
    // Compares the node's name, not the piece's caption, because the template file may have
    // replaced that. A button that has a handler is passed over, so two handlers with one caption
    // don't share it.
    const auto known = std::ranges::find_if(pieces, [&](const Piece& piece) {
      return piece.look == Look::Button && piece.handler.empty() &&
             text::equalsIgnoringCase(DerivedTemplate::caption(piece.name), caption);
    });
    if (known != pieces.end()) {
      known->handler = function.name;
      continue;
    }
    Piece button;
    button.handler = function.name;
    button.look = Look::Button;
    button.caption = caption;
    button.name = "btn";
    // "Buy all" becomes "btnBuyAll".
    for (const std::string& word : text::split(caption, ' ')) {
      if (!word.empty()) button.name += text::upper(word.substr(0, 1)) + word.substr(1);
    }
    refine(button);
    pieces.push_back(std::move(button));
  }
}

// What the template file says of a name, at any depth.
const Value* Section::wish(std::string_view name) const {
  const auto search = [&](const auto& self, const ValueMap& map) -> const Value* {
    // A name on this level wins over the same name further down; below, the maps are searched one
    // after the other, each to its full depth.
    if (const Value* found = map.find(std::string(name))) return found;
    for (const auto& [key, value] : map) {
      if (const Value* found = value.map() ? self(self, *value.map()) : nullptr) return found;
    }
    return nullptr;
  };
  return search(search, refinement_);
}

std::optional<Piece> Section::take(const std::function<bool(const Piece&)>& fits) {
  const auto place = std::ranges::find_if(pieces, fits);
  if (place == pieces.end()) return std::nullopt;
  std::optional<Piece> taken = std::move(*place);
  pieces.erase(place);
  return taken;
}

const Piece* Section::copiedCard() const {
  const auto card = std::ranges::find_if(
      pieces, [](const Piece& one) { return one.copied && one.look == Look::Section; });
  return card == pieces.end() ? nullptr : &*card;
}

// Placing

void Section::measure(Piece& piece, float width, float column) const {
  // Set before the switch, as heading() counts with it.
  const float text = piece.text = isCard() ? cardText : kit::textSize;
  switch (piece.look) {
    case Look::Picture:
    case Look::Place:
      piece.size = {4.4f * text, (isCard() ? 3.8f : 5.2f) * text};
      break;
    case Look::Text:
      piece.size = {width, 4.4f * text};
      break;
    case Look::Section: {
      if (piece.model) {
        piece.size = kit::sizeOf(*piece.model);
        break;
      }
      const Section& inner = *piece.inner;
      // The inner pieces get 12 less on both sides: in a card of 170 they have 146.
      const float frame = inner.isCard() ? cardWidth : piece.copied ? panelWidth : width;
      piece.size = {
          frame, inner.arrange(piece.inner->pieces, frame - 2 * gap) + 2 * gap + piece.heading()};
      break;
    }
    case Look::Grid: {
      // The card must have its size by now, or the grid would come out too low.
      const Piece* card = copiedCard();
      piece.size = {width, (card ? card->size.y : 130) + 2 * gap + piece.heading()};
      break;
    }
    case Look::Marker:
      piece.size = {std::ceil(kit::textWidth(piece.caption, 0.8f * text)) + 24,
                    std::ceil(1.5f * text)};
      break;
    case Look::Button:
      if (piece.caption.empty()) piece.caption = lastName(piece.name);
      piece.size = kit::buttonSize(piece.caption, text);
      piece.size.x = std::min(piece.size.x, width);
      break;
    default:
      // In a card the height is 28.5, rounded up to 29.
      piece.size = {column, std::ceil(1.9f * text)};
      break;
  }
  // Last, so that it overrides the measured size; growGrid() relies on that.
  if (piece.wish) piece.size = *piece.wish;
}

float Section::arrange(std::span<Piece> all, float width) const {
  // A width of 580 gives two columns of 284, one of 400 a single column.
  const int columns = width >= 500 ? 2 : 1;
  const float column =
      (width - gap * static_cast<float>(columns - 1)) / static_cast<float>(columns);
  std::vector<Piece*> row;
  float x = 0, y = 0;
  std::optional<int> last;
  const auto endRow = [&] {
    if (row.empty()) return;
    const int now = group(row[0]->look);
    const bool isField = now == static_cast<int>(Look::Value);
    // Rows of fields follow one another without a gap; other rows keep 12 between them, and the
    // first has none above.
    if (last) y += isField && last == now ? 0 : gap;
    last = now;
    float height = 0;
    for (const Piece* piece : row) height = std::max(height, piece->size.y);
    for (Piece* piece : row) {
      // x still holds the gap after the last piece, so it is added back. Two pieces of 100 in a
      // width of 400 make x 224 and move by 94, which leaves 94 on both sides.
      if (isCentered(piece->look)) piece->at.x += (width - x + gap) / 2;
      // Places count upwards, so going down is negative.
      piece->at.y = -(y + height / 2);
    }
    y += height;
    x = 0;
    row.clear();
  };
  for (Piece& piece : all) {  // cards before their grids
    // Copied and placed pieces are measured too, although they get no row: a grid takes its height
    // from the copied card.
    if (piece.look < Look::Bare) measure(piece, width, column);
    if (!piece.flows()) continue;
    // The 1 allows for rounding when two columns fill the width exactly, as 284 + 12 + 284 does
    // with 580.
    const bool fits = x + piece.size.x <= width + 1;
    // A piece wider than the section still gets a row, for an empty one isn't ended.
    if (!row.empty() && (!fits || group(row[0]->look) != group(piece.look))) endRow();
    piece.at.x = x + piece.size.x / 2;
    x += piece.size.x + gap;
    row.push_back(&piece);
  }
  endRow();
  return y;
}

}  // namespace derived

bool DerivedTemplate::isForPlayers(const Function& function) {
  if (!function.handler || function.arguments.size() > 1) return false;
  if (!function.arguments.empty() && function.arguments[0]->name != typeName<Node>()) return false;
  const std::string_view name = function.name;
  if (name == "OnClick" || name == "OnDoubleClick" || name == "OnDrop" || name == "OnDrag")
    return false;
  // Asked before the list of words, so "OnClickEnd" passes while "OnGameEnd" doesn't.
  if (name.find("Click") != name.npos) return true;
  // Upper and lower case count: "End" refuses "OnGameEnd" but not "OnSendMail".
  return name.starts_with("On") &&
         !derived::contains(name, {"Received", "Changed", "Complete", "Finish", "End", "Loaded",
                                   "Trigger", "Create", "Init", "Result", "Timeout", "Update",
                                   "Destroy", "Start", "Over", "Enter", "Exit"});
}
