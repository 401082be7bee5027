/*
 * Makes screens and list entries from templates, and holds helpers for hashing, masking words and
 * reading lists and XML. The typed templates in the header hand a run-time Type to the functions
 * here, which work on Component, void* or int and leave the cast to the header. Masking first
 * builds a table for the word with GetNextVal and then searches with KMP. Reading XML alternates
 * between two fill functions, one for the children of a record and one for a single value.
 */
#include "ui/windows/QuvUIUtility.h"

#include "engine/object/Node.h"
#include "engine/store/Bundle.h"
#include "engine/store/Codecs.h"
#include "engine/store/Files.h"
#include "engine/store/Resources.h"
#include "engine/store/Xml.h"
#include "engine/widgets/Grid.h"
#include "engine/widgets/UiRoot.h"
#include "scripting/AssetbundleManager.h"
#include "scripting/BuiltInAtlasHelper.h"
#include "scripting/QelCsProxy.h"
#include "ui/grids/UICenterGrid.h"

DESCRIBE(QuvUIUtility::CompValRef) { FIELDS(att, bsVal, diffBsVal, extraVal, diffExVal, result); }

DESCRIBE(QuvUIUtility) {}

bool& QuvUIUtility::sShowHpAndAtk() {
  static Static<bool> show;
  return *show;
}

bool& QuvUIUtility::ShowEnemyBarColor() {
  static Static<bool> show;
  return *show;
}

// A given template wins, and the bundle is loaded only without one. If neither yields a template,
// the result is empty and an error is logged. Position and scale are reset before scripts hear of
// the copy, so they find it in place.
Ref<Node> QuvUIUtility::NewUI(const Node* pfb, Node* tRoot, const std::string& abName,
                              const std::string& uiName) {
  if (!pfb) {
    const auto bundle = ZVTools::AssetbundleManager::Instance()->LoadAssetBundleImmediate(abName);
    if (bundle) pfb = bundle->load<Node>(uiName);
  }
  if (!pfb) {
    Log::error("There is no screen {} in the bundle {}", uiName, abName);
    return {};
  }
  Node* const made = Node::instantiate(pfb, tRoot);
  made->localPosition({});
  made->localScale(Vec3::one());
  QuvLua::QelCsProxy::Instance()->OnNewUICreated(made);
  return made;
}

Component* QuvUIUtility::OpenScreen(const Type& type, const Node* pfb, Node* tRoot,
                                    const std::string& abName, const std::string& uiName) {
  const Ref<Node> made = NewUI(pfb, tRoot, abName, uiName);
  if (!made) return nullptr;
  // Atlases are replaced after the scripts were told and before the caller receives the component.
  if (auto* const atlases = made->get<QuvLua::BuiltInAtlasHelper>()) atlases->ReplaceBuiltAtlas();
  return made->get(type);
}

Component* QuvUIUtility::OpenResScreen(const Type& type, Node* tRoot, const std::string& uiName) {
  if (const Node* const pfb = Resources::load<Node>(uiName)) {
    return OpenScreen(type, pfb, tRoot, "", uiName);
  }
  Log::error("Can not file ui with {{{}}} in Resources folder!", uiName);
  return nullptr;
}

Ref<UiRoot> QuvUIUtility::TopUIRoot(const Node* node) { return node->nearestAbove<UiRoot>(); }

Component* QuvUIUtility::Clone(const Component* pfb, Node* parent, Vec3 position, Vec3 scale) {
  Component* const made = Node::instantiate(pfb, parent);
  made->node().localPosition(position);
  made->node().localScale(scale);
  return made;
}

// The copy goes under the parent of its template. A missing template or one without the type gives
// null.
Component* QuvUIUtility::Clone(const Type& type, const Node* pfb) {
  const Component* const original = pfb ? pfb->get(type) : nullptr;
  return original ? Clone(original, pfb->parent(), {}, Vec3::one()) : nullptr;
}

// Grows the list on demand and hides what is too many. With 2 entries and 3 stars one copy is
// added; a later call with 1 star hides the entries 1 and 2 and keeps them for reuse. Without a
// template, only existing entries are switched.
void QuvUIUtility::AutoSetStars(std::vector<Ref<Node>>& list, const Node* pfb, int stars) {
  for (int i = 0; i < stars; ++i) {
    const bool listed = i < static_cast<int>(list.size());
    if ((!listed || !list[i]) && pfb) {
      Node* const star = Node::instantiate(pfb, pfb->parent());
      star->localPosition({});
      star->localScale(Vec3::one());
      // An empty entry is refilled in its own slot, so the others keep their index.
      if (listed) {
        list[i] = star;
      } else {
        list.push_back(star);
      }
    }
    if (i < static_cast<int>(list.size()) && list[i]) list[i]->active(true);
  }
  // A negative count converted to size_t would be huge, and the loop would hide nothing.
  for (std::size_t i = std::max(stars, 0); i < list.size(); ++i) {
    if (list[i]) list[i]->active(false);
  }
  const Node* const row = pfb ? pfb->parent() : nullptr;
  if (!row) return;
  // The layout comes last, when it is settled which stars are visible.
  if (Grid* const grid = row->get<Grid>()) grid->layout();
  if (UICenterGrid* const grid = row->get<UICenterGrid>()) grid->Reposition();
}

std::string QuvUIUtility::CalculateMd5(std::string_view bytes) { return codec::md5Text(bytes); }

// Hashes the four bytes of the number, lowest first, and not its digits: 258 becomes 02 01 00 00.
// The shifts keep this the same on machines of either byte order.
std::string QuvUIUtility::CalculateMd5(int number) {
  std::string bytes;
  for (int shift = 0; shift < 32; shift += 8) bytes += static_cast<char>(number >> shift);
  return codec::md5Text(bytes);
}

std::string QuvUIUtility::CalculateFileMd5(const std::string& path) {
  const auto bytes = Files::read(path);
  return bytes ? codec::md5Text(*bytes) : "";
}

std::shared_ptr<Array<int>> QuvUIUtility::ConvertServerStringToIntArray(const std::string& text) {
  const std::vector<int> numbers = text::splitInts(text);
  // Callers get null for an empty list and have to test for it.
  if (numbers.empty()) return nullptr;
  auto array = std::make_shared<Array<int>>(static_cast<int>(numbers.size()));
  std::ranges::copy(numbers, array->begin());
  return array;
}

// For each place, the length of the longest beginning of the pattern that also ends just before
// that place; -1 at the first one. "abab" gives -1, 0, 0, 1.
void QuvUIUtility::GetNextVal(const std::u32string& pattern, std::vector<int>& next) {
  const int length = static_cast<int>(pattern.size());
  next.assign(pattern.size(), -1);
  for (int i = 0, k = -1; i < length - 1;) {
    if (k == -1 || pattern[i] == pattern[k]) {
      next[++i] = ++k;
    } else {
      k = next[k];
    }
  }
}

int QuvUIUtility::KMP(const std::u32string& text, const std::u32string& pattern,
                      const std::vector<int>& next, int start) {
  // The lengths are signed because j may be -1: compared with an unsigned length it would count as
  // huge and end the search early.
  const int length = static_cast<int>(text.size()), wanted = static_cast<int>(pattern.size());
  int i = start, j = 0;
  while (i < length && j < wanted) {
    if (j == -1 || text[i] == pattern[j]) {
      ++i;
      ++j;
    } else {
      // Only the place in the pattern falls back, the one in the text stays. -1 makes the next
      // round move on in the text and start the pattern afresh.
      j = next[j];
    }
  }
  return j == wanted ? i - wanted : -1;
}

int QuvUIUtility::KMP(const std::u32string& text, const std::u32string& pattern, int start) {
  std::vector<int> next;
  GetNextVal(pattern, next);
  return KMP(text, pattern, next, start);
}

std::string QuvUIUtility::Replace(const std::string& text, const std::string& pattern,
                                  bool isRecursion) {
  return Replace(text, text::lower(text), pattern, isRecursion);
}

// Finds the word in `lowered` but cuts the piece from the text at the same place, so both need the
// same number of characters. Each exact copy of that piece is masked, even without isRecursion:
// for "Bad bad Bad" and "bad" the result is "*** bad ***", and with isRecursion "*** *** ***".
std::string QuvUIUtility::Replace(const std::string& text, const std::string& lowered,
                                  const std::string& pattern, bool isRecursion) {
  std::u32string masked = text::characters(text);
  const std::u32string where = text::characters(lowered), word = text::characters(pattern);
  // An empty word would match at 0 without moving on, and with isRecursion the loop would not end.
  if (word.empty()) return text;
  const std::u32string mask(word.size(), U'*');
  std::vector<int> next;
  GetNextVal(word, next);
  for (int at = KMP(where, word, next, 0); at >= 0;
       at = isRecursion ? KMP(where, word, next, at + static_cast<int>(word.size())) : -1) {
    const std::u32string piece = masked.substr(at, word.size());
    for (std::size_t place = masked.find(piece); place != masked.npos;
         place = masked.find(piece, place + piece.size())) {
      masked.replace(place, piece.size(), mask);
    }
  }
  return text::fromCharacters(masked);
}

// Empty words are skipped, and unknown ones are logged and left out, so the result can be shorter
// than the text suggests. It is null when no value remains.
std::shared_ptr<std::vector<int>> QuvUIUtility::EnumValues(const EnumType& type,
                                                           const std::string& text) {
  auto values = std::make_shared<std::vector<int>>();
  for (const std::string& word : text::split(text, ServerArraySplit)) {
    int value = 0;
    if (word.empty()) continue;
    if (type.parse(word, value)) {
      values->push_back(value);
    } else {
      Log::error("Error int format, string = {},err=it is no {}", word, type.name);
    }
  }
  return values->empty() ? nullptr : values;
}

static void fill(const Type& type, void* object, const XmlElement& element, bool listed);

// Texts, whole numbers and lists of texts or records, which may leave their numbers empty.
static void fill(const ValueType& type, void* value, const XmlElement& element, bool listed) {
  if (type.kind == Kind::Text) {
    *static_cast<std::string*>(value) = element.text;
  } else if (type.kind == Kind::Int) {
    int number = 0;
    const std::string digits = text::trim(element.text);
    // Below a list an empty number is stored as 0; elsewhere the text has to parse.
    if (!(listed && digits.empty()) && !text::parse(digits, number)) {
      throw CodecError("<" + element.tag + "> holds no whole number: \"" + element.text + "\"");
    }
    Value(number).to(type, value);
  } else if (type.kind == Kind::List || type.kind == Kind::SharedList) {
    const ValueType& of = *type.element;
    if (of.kind == Kind::Text && element.text.empty()) return;
    // Each element appends one entry, so a repeated tag builds up the list. The count may be below
    // 0, which is taken as empty. The entry's address is fetched after resizing, since that may
    // move the entries.
    const int count = std::max(type.count(value), 0);
    type.resize(value, count + 1);
    fill(of, type.at(value, count), element, true);
  } else if (type.kind == Kind::Shared && type.described()) {
    const std::shared_ptr<void> record = type.described()->make();
    // The record is filled before it is stored, so a bad number inside it leaves the field as it
    // was.
    fill(*type.described(), record.get(), element, listed);
    type.setShared(value, record);
  } else if (type.kind == Kind::Record && type.described()) {
    fill(*type.described(), value, element, listed);
  }
}

static void fill(const Type& type, void* object, const XmlElement& element, bool listed) {
  for (const XmlElement& child : element.children) {
    // Elements without a field of that name are skipped. When the tag of a number or text repeats,
    // the last one stays.
    if (const Field* const field = type.field(child.tag))
      fill(*field->type, field->in(object), child, listed);
  }
}

void QuvUIUtility::FillFromXml(const Type& type, void* object, const std::string& xml) {
  fill(type, object, XmlElement::parse(xml), false);
}
