/*
 * Turns enum values, ids and config strings into display text, plus a few picture names and number
 * codes. Most methods hand a small table to textFor, which finds the matching entry and asks
 * LangMappingKeys for its text, so a value without an entry comes back as empty text.
 * GetArmyTypeName and GetDamageTypeName pass that result through orNone, and ConvertShopCatalog
 * builds another key from it. Names of objects are derived from the enumerator's own spelling by
 * swapping its prefix, except for HID_Mercenary, which takes the player's nickname.
 */
#include "alliance/guild/GuildInfoData.h"
#include "config/items/EquipmentConf.h"
#include "config/items/ItemConfManager.h"
#include "game/AtHand.h"
#include "game/objects/QELObjectID.h"
#include "game/player/PlayerData.h"
#include "game/rules/Alliance.h"
#include "l10n/LangMappingKeys.h"
#include "ui/windows/QuvUIUtility.h"

using Conf::LangMappingKeys;

// The text of the key beside a value; empty when it has none.
template <class K>
static std::string textFor(K value, std::initializer_list<std::pair<K, const char*>> keys) {
  // Entries are tried in the order written and the first match wins. The text is fetched on each
  // call and not kept here.
  for (const auto& [one, key] : keys) {
    if (one == value) return LangMappingKeys::GetString(key);
  }
  // A caller can't tell a missing entry from a key whose text is itself empty; both arrive as "".
  return "";
}

// Lets the tables list plain numbers for enum values. The numbers must therefore follow the
// enumerators: renumbering an enum silently shifts the texts.
template <class E>
static std::string textFor(
    E value, std::initializer_list<std::pair<int, const char*>> keys) requires std::is_enum_v<E> {
  return textFor<int>(static_cast<int>(value), keys);
}

std::string QuvUIUtility::ConvertResourceType2Constant(Resource type) {
  // Indexed by the enumerator's value, so the order matters. The empty strings at 4, 7 and 8 hold
  // the places of values without a picture; removing one would move "vip" away from 6.
  static constexpr std::array<const char*, 10> pictures = {
      "IconGold", "IconFood", "IconDiamond",    "IconWarPoints", "", "IconIron", "vip",
      "",         "",         "Bufficon08_ruby"};
  // A negative value becomes a huge unsigned one here, so the single comparison below rejects both
  // ends: -1 and 10 each give "".
  const auto i = static_cast<std::size_t>(type);
  return i < pictures.size() ? pictures[i] : "";
}

// Covers fewer values than the pictures: 6 has the picture "vip" but gets no text here.
std::string QuvUIUtility::ConvertResourceType(Resource type) {
  return textFor(type, {{0, "RT_GOLD"},
                        {1, "RT_FOOD"},
                        {2, "RT_DIAMOND"},
                        {3, "RT_WARPOINTS"},
                        {5, "RT_IRON"},
                        {9, "RT_ArenaCoin"}});
}

// Matching is exact and case-sensitive. Whatever isn't one of the three words, an empty string
// included, ends up as the text for food.
std::string QuvUIUtility::ConvertResourceName(const std::string& word) {
  if (word == "gem") return ConvertResourceType(RESOURCE_Diamond);
  if (word == "iron") return ConvertResourceType(RESOURCE_Iron);
  if (word == "gold") return ConvertResourceType(RESOURCE_Gold);
  return ConvertResourceType(RESOURCE_Food);
}

std::string QuvUIUtility::ConvertDamageType(DamageType type) {
  return textFor(type, {{0, "DT_SINGLE"}, {1, "DT_AREA"}});
}

std::string QuvUIUtility::ConvertTargetType(Targets type) {
  return textFor(type, {{0, "TT_GROUND"}, {1, "TT_AIR"}, {2, "TT_BOTH"}});
}

// From 5 on, the entries reuse the SN_ keys of ConvertSoldierName, so 5 reads the same as "Archer"
// there. The gaps, such as 4, give "".
std::string QuvUIUtility::ConvertFavoriteTarget(FavoriteTarget target) {
  return textFor(target, {{0, "FT_ANY"},
                          {1, "FT_RESOURCE"},
                          {2, "FT_DEFENSE"},
                          {3, "FT_WALL"},
                          {5, "SN_ARCHER"},
                          {11, "SN_FLAMEN"},
                          {13, "SN_TITAN"}});
}

// The names are compared letter for letter, spaces included: "Bomb Trojans" is found,
// "BombTrojans" gives "".
std::string QuvUIUtility::ConvertSoldierName(const std::string& name) {
  return textFor<std::string>(name, {{"Footman", "SN_FOOTMAN"},
                                     {"Archer", "SN_ARCHER"},
                                     {"Thief", "SN_THIEF"},
                                     {"Cavalry", "SN_CAVALRY"},
                                     {"Bomb Trojans", "SN_TROJAN"},
                                     {"Griffin", "SN_GRIFFIN"},
                                     {"Imperian", "SN_IMPERIAN"},
                                     {"Flamen", "SN_FLAMEN"},
                                     {"Jakiro", "SN_JAKIRO"},
                                     {"Titan", "SN_TITAN"},
                                     {"Centaur", "SN_CENTAUR"},
                                     {"Tauren", "SN_TAUREN"},
                                     {"Dragon", "SN_DRAGON"},
                                     {"DigGhost", "SN_DigGhost"},
                                     {"HellKnight", "SN_HellKnight"},
                                     {"MagicHeal", "SN_MAGIC_HEAL"},
                                     {"MagicRage", "SN_MAGIC_RAGE"},
                                     {"MagicFroze", "SN_MAGIC_FROZE"},
                                     {"MagicLighting", "SN_MAGIC_LIGHT"},
                                     {"MagicJump", "SN_MAGIC_JUMP"},
                                     {"MagicEarthquake", "SN_MagicEarthquake"}});
}

// An unlisted building gives "", not the name that was passed in.
std::string QuvUIUtility::ConvertBuildingName(const std::string& name) {
  return textFor<std::string>(name, {{"Archer Tower", "BN_ARCHERTOWER"},
                                     {"Barrack", "BN_BARRACK"},
                                     {"Iron Storage", "BN_IronStorage"},
                                     {"Wall", "BN_WALL"},
                                     {"Farm", "BN_FARM"},
                                     {"Gold Storage", "BN_GOLDSTORAGE"},
                                     {"Military Camp", "BN_MILLITARYCAMP"},
                                     {"Gold Mine", "BN_GOLDMINE"},
                                     {"Dark Oil", "BN_DarkOil"},
                                     {"Alchemy", "BN_Alchemy"},
                                     {"Barn", "BN_BARN"},
                                     {"Town Center", "BN_TOWNCENTER"},
                                     {"Laboratory", "BN_LABORATORY"}});
}

// Category 5 has no entry, so it takes the built key at the end.
std::string QuvUIUtility::ConvertShopCatalog(ShopUI_CategroySk category) {
  const std::string name = textFor(category, {{0, "IST_DEFENSES"},
                                              {1, "IST_RESOURCES"},
                                              {2, "IST_ARMY"},
                                              {3, "IST_DECORATIONS"},
                                              {4, "IST_TREASURE"},
                                              {6, "IST_SHIELD"},
                                              {7, "IST_HEROANDEQUIPMENT"},
                                              {8, "IST_SHOP"},
                                              {9, "ITT_VIP_SHIP"},
                                              {10, "Pet_MoshenShop_Title"}});
  // The built key also serves a listed category whose text turns out to be empty, so that a
  // heading isn't lost with one missing translation.
  if (!name.empty()) return name;
  return LangMappingKeys::GetStringEx("ITT_Title" + enumText(category));
}

// Ranks outside 1 to 3, zero and negative ones included, get the grey background.
std::string QuvUIUtility::ConvertRank2RankBackground(int rank) {
  if (rank == 1) return "BgRankGolden";
  if (rank == 2) return "BgRankSilver";
  return rank == 3 ? "BgRankCopper" : "BgRankGray";
}

std::string QuvUIUtility::ConvertJob(int job) {
  return textFor(job, {{1, "IET_JOB_MEMBER"},
                       {2, "IET_JOB_ELDER"},
                       {3, "IET_JOB_PRAETOR"},
                       {4, "IET_JOB_CAESAR"},
                       {100, "IET_JOB_GODDESS"}});
}

// The result is the job's place in the list, not its number: 100 gives 2 and so sorts after job 2
// and before job 3. An unknown job gives -1, ahead of the others in ascending order.
int QuvUIUtility::ConvertJobSortOrder(int job) {
  static constexpr std::array<int, 5> order = {1, 2, 100, 3, 4};
  const auto place = std::find(order.begin(), order.end(), job);
  return place == order.end() ? -1 : static_cast<int>(place - order.begin());
}

// Replaces empty text with the shared "none" text, for labels that shouldn't stay blank.
static std::string orNone(const std::string& name) {
  return name.empty() ? LangMappingKeys::ITEM_None() : name;
}

// This enum counts from 0 while PetProfessionType below counts from 1: value 1 is air here but
// ground there, so the two can't be cast into each other.
std::string QuvUIUtility::GetArmyTypeName(ArmyType type) {
  return orNone(textFor(type, {{0, "Pet_AT_Ground"}, {1, "Pet_AT_Air"}}));
}

std::string QuvUIUtility::GetArmyTypeName(Conf::PetProfessionType type) {
  return orNone(textFor(type, {{1, "Pet_AT_Ground"}, {2, "Pet_AT_Air"}, {3, "Pet_AT_Shooter"}}));
}

std::string QuvUIUtility::GetDamageTypeName(Conf::PetAttackType type) {
  return orNone(textFor(type, {{1, "Pet_DT_Physic"}, {2, "Pet_DT_Magic"}}));
}

// The id's range decides which prefix is swapped to form the key. An id outside the ranges that
// isn't a hero gets its bare enumerator name, untranslated.
std::string QuvUIUtility::Id2Name(int objectId) {
  // Comes before the prefix rules because this hero's name is the player's nickname and not a
  // translated text.
  if (objectId == HID_Mercenary) return GetHeroName(objectId);
  const std::string name = enumText(static_cast<QELObjectID>(objectId));
  // Both ends count: 101 and 112 still use the building keys, so NID_X asks for BN_X.
  if (objectId >= 101 && objectId <= 112) {
    return LangMappingKeys::GetString(text::replace(name, "NID", "BN"));
  }
  // These keys are also put in capitals: AID_Xy asks for SN_XY.
  if (objectId >= 200 && objectId <= 219) {
    return LangMappingKeys::GetString(text::upper(text::replace(name, "AID", "SN")));
  }
  if (isHero(objectId)) {
    return LangMappingKeys::GetString(text::replace(name, "HID", "HM"));
  }
  return name;
}

// Doesn't check that the id is a hero; for another id the prefix isn't found and the key would be
// the enumerator name itself.
std::string QuvUIUtility::GetHeroName(int heroId) {
  if (heroId == HID_Mercenary) return player().GetNickName();
  const std::string name = enumText(static_cast<QELObjectID>(heroId));
  return LangMappingKeys::GetString(text::replace(name, "HID_", "HM_"));
}

std::string QuvUIUtility::GetItemHeroNames(const std::string& itemCode) {
  // The cast gives null for an item that isn't equipment, and such an item has no hero list, hence
  // the empty result.
  const auto row = std::dynamic_pointer_cast<Conf::EquipmentConf>(
      Conf::ItemConfManager::Instance()->getItemConfig(itemCode));
  if (!row) return "";
  const std::string all = LangMappingKeys::GetString("ITEM_AllHeroes");
  // The fixed text stands in when the language table has nothing for the key.
  std::string names = all.empty() ? "所有英雄" : all;
  // A main hero of -1 means that every hero may use the item; the other heroes in the row are then
  // not read.
  if (static_cast<int>(row->MainHero()) != -1) {
    // Overwrites the text for all heroes. Each name ends with a line break, the last one too: two
    // heroes give "A\nB\n".
    names = GetHeroName(row->MainHero()) + "\n";
    for (const QELObjectID hero : row->OtherHeros()) names += GetHeroName(hero) + "\n";
  }
  // Without a format text the bare list is returned, so the names still show.
  const std::string format = LangMappingKeys::GetString("ITEM_PropHero");
  return format.empty() ? names : text::format(format, {names});
}

// Parts 7 and 8 share one text on purpose of the table, so the text can't be turned back into a
// part number.
std::string QuvUIUtility::GetCategoryName(int part) {
  return textFor(part, {{0, "ITEM_CFeet"},
                        {1, "ITEM_CChest"},
                        {2, "ITEM_CShield"},
                        {3, "ITEM_CWeapon"},
                        {4, "ITEM_CNecklace"},
                        {5, "ITEM_CHead"},
                        {6, "ITEM_Accessory01"},
                        {7, "ITEM_Accessory02"},
                        {8, "ITEM_Accessory02"},
                        {9, "ITEM_All"}});
}

// Attributes 5 and 6 read the same.
std::string QuvUIUtility::GetPropertyName(int attribute) {
  return textFor(attribute, {{0, "ITEM_HP"},
                             {1, "ITEM_Attack"},
                             {2, "ITEM_Defense"},
                             {3, "ITEM_Speed"},
                             {4, "ITEM_Skill"},
                             {5, "ITEM_Exp"},
                             {6, "ITEM_Exp"}});
}

// By option, from 1.
static constexpr std::array<int, 6> joinCodes = {-2, 10, 15, 20, 30, 0};

// Option 1 gives -2 and option 6 gives 0. The result -1 marks an option out of range and must stay
// absent from joinCodes; the limit 6 has to grow with the array.
int QuvUIUtility::ConvertJoinEmpireRequirement(int option) {
  return option >= 1 && option <= 6 ? joinCodes[option - 1] : -1;
}

// The way back: code 15 stands at index 2 and gives option 3. An unknown code gives 0, which is no
// valid option.
int QuvUIUtility::ConvertJoinEmpireRequirementInv(int code) {
  const auto place = std::find(joinCodes.begin(), joinCodes.end(), code);
  return place == joinCodes.end() ? 0 : static_cast<int>(place - joinCodes.begin()) + 1;
}

// Takes the code from joinCodes, not the option number.
int QuvUIUtility::CalculateJoinEmpireRequirement(int code) { return rules::pointsToJoin(code); }

// Needs the player's GuildInfo to be set beforehand.
bool QuvUIUtility::HasPermissionOfInvited() { return player().GuildInfo->HasPermissionOfInvited(); }
