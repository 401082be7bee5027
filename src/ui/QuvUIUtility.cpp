/*
 * Collects helpers for the user interface. One group reads lists written as text and separated by
 * ServerArraySplit: SplitInts gives numbers, ConvertServerStringToIntArray puts them into a shared
 * array, and EnumValues does the same kind of work for the names of an enum type. Another group
 * masks words: Replace lowers the text, GetNextVal prepares a table for the word, KMP finds the
 * places, and the original text is overwritten there. Both groups work only on their arguments and
 * results, apart from logging bad words through ZVGdb.
 */
#include "ui/QuvUIUtility.h"

#include "core/ZVGdb.h"

DESCRIBE(QuvUIUtility::CompValRef) { FIELDS(att, bsVal, diffBsVal, extraVal, diffExVal, result); }

// Defined under the struct's real name; CompValRef is an alias for it inside QuvUIUtility.
std::string QuvUIUtility_CompValRef::CalculateResult(float /*value*/, float /*difference*/,
                                                     int /*decimals*/) {
  NOT_BUILT();
}

DESCRIBE(QuvUIUtility) {}

// Returns a reference, so the one function serves both reading and setting the flag.
bool& QuvUIUtility::sShowHpAndAtk() { NOT_BUILT(); }

bool& QuvUIUtility::ShowEnemyBarColor() { NOT_BUILT(); }

Ref<Node> QuvUIUtility::NewUI(const Node* /*pfb*/, Node* /*tRoot*/, const std::string& /*abName*/,
                              const std::string& /*uiName*/) {
  NOT_BUILT();
}

void QuvUIUtility::AutoSetStars(std::vector<Ref<Node>>& /*list*/, const Node* /*pfb*/,
                                int /*stars*/) {
  NOT_BUILT();
}

std::string QuvUIUtility::ConvertResourceType2Constant(Resource /*type*/) { NOT_BUILT(); }

std::string QuvUIUtility::ConvertResourceType(Resource /*type*/) { NOT_BUILT(); }

std::string QuvUIUtility::ConvertResourceName(const std::string& /*word*/) { NOT_BUILT(); }

std::string QuvUIUtility::ConvertDamageType(DamageType /*type*/) { NOT_BUILT(); }

std::string QuvUIUtility::ConvertTargetType(Targets /*type*/) { NOT_BUILT(); }

std::string QuvUIUtility::ConvertFavoriteTarget(FavoriteTarget /*target*/) { NOT_BUILT(); }

std::string QuvUIUtility::ConvertSoldierName(const std::string& /*name*/) { NOT_BUILT(); }

std::string QuvUIUtility::ConvertBuildingName(const std::string& /*name*/) { NOT_BUILT(); }

std::string QuvUIUtility::ConvertShopCatalog(ShopUI_CategroySk /*category*/) { NOT_BUILT(); }

std::string QuvUIUtility::ConvertRank2RankBackground(int /*rank*/) { NOT_BUILT(); }

std::string QuvUIUtility::ConvertJob(int /*job*/) { NOT_BUILT(); }

int QuvUIUtility::ConvertJobSortOrder(int /*job*/) { NOT_BUILT(); }

std::string QuvUIUtility::GetArmyTypeName(ArmyType /*type*/) { NOT_BUILT(); }

std::string QuvUIUtility::GetArmyTypeName(Conf::PetProfessionType /*type*/) { NOT_BUILT(); }

std::string QuvUIUtility::GetDamageTypeName(Conf::PetAttackType /*type*/) { NOT_BUILT(); }

std::string QuvUIUtility::Id2Name(int /*objectId*/) { NOT_BUILT(); }

std::string QuvUIUtility::GetHeroName(int /*heroId*/) { NOT_BUILT(); }

std::string QuvUIUtility::GetItemHeroNames(const std::string& /*itemCode*/) { NOT_BUILT(); }

std::string QuvUIUtility::GetCategoryName(int /*part*/) { NOT_BUILT(); }

std::string QuvUIUtility::GetPropertyName(int /*attribute*/) { NOT_BUILT(); }

// This function and its Inv partner both map int to int, so the compiler cannot notice if one is
// used for the other.
int QuvUIUtility::ConvertJoinEmpireRequirement(int /*option*/) { NOT_BUILT(); }

int QuvUIUtility::ConvertJoinEmpireRequirementInv(int /*code*/) { NOT_BUILT(); }

int QuvUIUtility::CalculateJoinEmpireRequirement(int /*code*/) { NOT_BUILT(); }

bool QuvUIUtility::HasPermissionOfInvited() { NOT_BUILT(); }

// Empty words are dropped but unreadable ones are kept as -1, so the words 3, x and 5 give {3, -1,
// 5}. A caller cannot tell such a -1 from one that was really in the text.
std::vector<int> QuvUIUtility::SplitInts(const std::string& text) {
  std::vector<int> numbers;
  for (const std::string& word : text::split(text, ServerArraySplit)) {
    // Doubled or trailing separators add no entry and log no error.
    if (word.empty()) continue;
    int number = 0;
    if (!text::parse(word, number)) {
      // Overwrites whatever the failed parse left behind and keeps the later numbers at their
      // places.
      number = -1;
      ZVTools::ZVGdb::E("Error int format, string = " + word);
    }
    numbers.push_back(number);
  }
  return numbers;
}

// Returns null, not an empty array, when the text holds no words, so callers must check before
// using it. Unreadable words arrive as -1 from SplitInts and count as entries.
std::shared_ptr<Array<int>> QuvUIUtility::ConvertServerStringToIntArray(const std::string& text) {
  const std::vector<int> numbers = SplitInts(text);
  if (numbers.empty()) return nullptr;
  auto array = std::make_shared<Array<int>>(static_cast<int>(numbers.size()));
  std::ranges::copy(numbers, array->begin());
  return array;
}

// Builds the failure table for KMP: next[i] is the length of the longest proper prefix of the
// pattern that also ends just before i, and next[0] is -1. For "abac" the table is {-1, 0, 0, 1}:
// before the c stands an a, which is also how the pattern starts.
void QuvUIUtility::GetNextVal(const std::u32string& pattern, std::vector<int>& next) {
  const int length = static_cast<int>(pattern.size());
  // Clears what the caller's vector held and sets next[0], which the loop never writes. An empty
  // pattern leaves an empty table.
  next.assign(pattern.size(), -1);
  // Stops one short of the end because the body raises i before it writes; going on to the last
  // index would write past the table.
  for (int i = 0, k = -1; i < length - 1;) {
    if (k == -1 || pattern[i] == pattern[k]) {
      // Both move on before the write: the prefix of length k has grown by one, and that length
      // belongs to the following position.
      next[++i] = ++k;
    } else {
      // Tries the next shorter prefix while i stays put. Once k reaches -1, no prefix is left and
      // the branch above records 0.
      k = next[k];
    }
  }
}

// Returns the index of the first match at or after start, or -1. next must come from GetNextVal
// for this same pattern, and start must not be negative. Looking for "abac" in "ababac", the c
// fails at i = 3 with j = 3; j drops to next[3] = 1, the b matches there, and the result is 6 - 4
// = 2. An empty pattern matches at start at once.
int QuvUIUtility::KMP(const std::u32string& text, const std::u32string& pattern,
                      const std::vector<int>& next, int start) {
  // Kept as int because j can be -1: compared with an unsigned size it would turn into a huge
  // number and end the loop early.
  const int length = static_cast<int>(text.size()), wanted = static_cast<int>(pattern.size());
  int i = start, j = 0;
  while (i < length && j < wanted) {
    // The test for -1 has to come first, since pattern[-1] must not be read. In that case i moves
    // on and j returns to 0.
    if (j == -1 || text[i] == pattern[j]) {
      ++i;
      ++j;
    } else {
      // Only j falls back; i never does, so the time stays linear in the length of the text.
      j = next[j];
    }
  }
  // On a full match i stands just behind the last matched character, hence the subtraction.
  return j == wanted ? i - wanted : -1;
}

// Builds the table anew on each call; for repeated searches with one pattern, build it once and
// use the overload above.
int QuvUIUtility::KMP(const std::u32string& text, const std::u32string& pattern, int start) {
  std::vector<int> next;
  GetNextVal(pattern, next);
  return KMP(text, pattern, next, start);
}

// Finds the word whatever its case in the text, by searching a lowered copy. The pattern is
// compared as given, so it has to be passed in lower case.
std::string QuvUIUtility::Replace(const std::string& text, const std::string& pattern,
                                  bool isRecursion) {
  return Replace(text, text::lower(text), pattern, isRecursion);
}

// Masks with asterisks, one for each character of the pattern. Places are looked up in lowered and
// used in text, so both must have the same number of characters. With isRecursion false only the
// first match is looked up, yet all copies spelled like it are masked: for "bad", "Bad bad Bad"
// becomes "*** bad ***"; with true, all three go.
std::string QuvUIUtility::Replace(const std::string& text, const std::string& lowered,
                                  const std::string& pattern, bool isRecursion) {
  // Works on whole characters, so that indices and the length of the mask do not depend on how
  // many bytes a character takes.
  std::u32string masked = text::characters(text);
  const std::u32string where = text::characters(lowered), word = text::characters(pattern);
  // An empty word would match everywhere without moving forward, and the loops below would not
  // end.
  if (word.empty()) return text;
  // As long as the word, so each replacement keeps the later places in step with the lowered text.
  const std::u32string mask(word.size(), U'*');
  std::vector<int> next;
  GetNextVal(word, next);
  // The next search starts behind the match, so matches do not overlap: "aa" in "aaa" is found
  // once.
  for (int at = KMP(where, word, next, 0); at >= 0;
       at = isRecursion ? KMP(where, word, next, at + static_cast<int>(word.size())) : -1) {
    // Takes the spelling from the text being masked, not from the lowered copy. If an earlier
    // round already masked this place, the piece is all asterisks and replacing it changes
    // nothing.
    const std::u32string piece = masked.substr(at, word.size());
    // Continues behind each replacement; otherwise a piece made of asterisks would be found again
    // at the same place forever.
    for (std::size_t place = masked.find(piece); place != masked.npos;
         place = masked.find(piece, place + piece.size())) {
      masked.replace(place, piece.size(), mask);
    }
  }
  return text::fromCharacters(masked);
}

std::string QuvUIUtility::CalculateMd5(std::string_view /*bytes*/) { NOT_BUILT(); }

std::string QuvUIUtility::CalculateMd5(int /*number*/) { NOT_BUILT(); }

std::string QuvUIUtility::CalculateFileMd5(const std::string& /*path*/) { NOT_BUILT(); }

Ref<Label> QuvUIUtility::SetLabel(Node* /*root*/, const std::string& /*name*/,
                                  const std::string& /*text*/) {
  NOT_BUILT();
}

Ref<Image> QuvUIUtility::SetSprite(Node* /*root*/, const std::string& /*name*/,
                                   const std::string& /*spriteName*/) {
  NOT_BUILT();
}

void QuvUIUtility::AutoSetLabel(Node* /*root*/, const std::string& /*name*/,
                                const std::string& /*text*/) {
  NOT_BUILT();
}

void QuvUIUtility::AutoSetSprite(Node* /*root*/, const std::string& /*name*/,
                                 const std::string& /*spriteName*/) {
  NOT_BUILT();
}

void QuvUIUtility::AutoSetCustomAtlas(Image* /*sprite*/, const std::string& /*spriteName*/) {
  NOT_BUILT();
}

void QuvUIUtility::AutoSetAtlasBySprite(Image* /*sprite*/, const std::string& /*spriteName*/) {
  NOT_BUILT();
}

void QuvUIUtility::SetGray(Node* /*root*/, float /*grey*/, bool /*recursive*/) { NOT_BUILT(); }

void QuvUIUtility::SetSpriteGray(Node* /*root*/, float /*grey*/, bool /*recursive*/) {
  NOT_BUILT();
}

Ref<Node> QuvUIUtility::GetUiGameObject(Node* /*root*/, const std::string& /*name*/) {
  NOT_BUILT();
}

Ref<Node> QuvUIUtility::SetUiGameObject(Node* /*root*/, const std::string& /*name*/,
                                        bool /*show*/) {
  NOT_BUILT();
}

float QuvUIUtility::GetWidgetRightPos(const Widget* /*widget*/) { NOT_BUILT(); }

void QuvUIUtility::SetObjectToTargetPosition(Node* /*object*/, const Node* /*target*/) {
  NOT_BUILT();
}

std::vector<Ref<Camera>> QuvUIUtility::SetSceneCameras() { NOT_BUILT(); }

// The list has the type that SetSceneCameras returns, so its result can be passed straight in.
void QuvUIUtility::ResetSceneCameras(const std::vector<Ref<Camera>>& /*cameras*/, bool /*active*/) {
  NOT_BUILT();
}

void QuvUIUtility::SetLadderIcons(Image* /*background*/, Label* /*levelText*/,
                                  int /*ladderLevel*/) {
  NOT_BUILT();
}

void QuvUIUtility::SetLadderIcons(Image* /*background*/, Image* /*levelSprite*/,
                                  int /*ladderLevel*/) {
  NOT_BUILT();
}

void QuvUIUtility::SetUnionInfo(const protocol::s2c::Scmd30010_NewMsgUnionInfo* /*info*/,
                                Image* /*banner*/, Label* /*name*/) {
  NOT_BUILT();
}

std::string QuvUIUtility::GetEquipmentsDesc(const ItemPtr& /*one*/, const ItemPtr& /*two*/,
                                            Color /*color*/) {
  NOT_BUILT();
}

float QuvUIUtility::GetBenefitVal(EConfig::Attrs /*att*/, const Benefits& /*benefits*/) {
  NOT_BUILT();
}

float QuvUIUtility::GetBenefitExtraVal(EConfig::Attrs /*att*/, const Benefits& /*benefits*/) {
  NOT_BUILT();
}

float QuvUIUtility::GetBenefitSmithVal(EConfig::Attrs /*att*/, const Benefits& /*benefits*/) {
  NOT_BUILT();
}

// compared is a pointer while benefits is a reference, so only compared can be left out with null.
std::vector<QuvUIUtility::CompValRef> QuvUIUtility::GetCompPropertyVals(
    const Benefits& /*benefits*/, const std::string& /*color*/, const Benefits* /*compared*/) {
  NOT_BUILT();
}

std::vector<QuvUIUtility::CompValRef> QuvUIUtility::GetCompProperties(
    const Benefits& /*benefits*/, const std::string& /*color*/, const Benefits* /*compared*/) {
  NOT_BUILT();
}

Component* QuvUIUtility::OpenScreen(const Type& /*type*/, const Node* /*pfb*/, Node* /*tRoot*/,
                                    const std::string& /*abName*/, const std::string& /*uiName*/) {
  NOT_BUILT();
}

Component* QuvUIUtility::OpenResScreen(const Type& /*type*/, Node* /*tRoot*/,
                                       const std::string& /*uiName*/) {
  NOT_BUILT();
}

Component* QuvUIUtility::Clone(const Component* /*pfb*/, Node* /*parent*/, Vec3 /*position*/,
                               Vec3 /*scale*/) {
  NOT_BUILT();
}

Component* QuvUIUtility::Clone(const Type& /*type*/, const Node* /*pfb*/) { NOT_BUILT(); }

// Reads names of the given enum type into their int values, in the order of the text. Unlike
// SplitInts it logs and drops an unknown name, so positions can shift: with three words and the
// second unknown, the third word's value lands at index 1.
std::shared_ptr<std::vector<int>> QuvUIUtility::EnumValues(const EnumType& type,
                                                           const std::string& text) {
  auto values = std::make_shared<std::vector<int>>();
  for (const std::string& word : text::split(text, ServerArraySplit)) {
    int value = 0;
    if (word.empty()) continue;
    if (type.parse(word, value)) {
      values->push_back(value);
    } else {
      ZVTools::ZVGdb::E("Error int format, string = " + word + ",err=not a " + type.name);
    }
  }
  // Null stands for both an empty text and one in which no name was known.
  return values->empty() ? nullptr : values;
}

void QuvUIUtility::FillFromXml(const Type& /*type*/, void* /*object*/, const std::string& /*xml*/) {
  NOT_BUILT();
}
