/*
 * Defines the general part of QELUtility: lookups of buildings, prefabs, item names and predefined
 * data, plus sprite scaling, resource conversion, document files and text encoding. Time and cost
 * formulas and map geometry stand in two sibling .cpp files of the same type.
 */
#include "core/QELUtility.h"

DESCRIBE_ENUM(ObjectType) { MEMBERS(OT_Building, OT_Avatar); }

// The names follow the header's values, Gem = 0 up to Cash = 4, so a new member has to be added in
// both places.
DESCRIBE_ENUM(QELPurchaseType) { MEMBERS(Gem, Gold, Food, Iron, Cash); }

DESCRIBE(QELUtility) {}

bool QELUtility::IsLetterDecoration(int /*objectID*/) { NOT_BUILT(); }

bool QELUtility::IsFavoriteType(FavoriteTarget /*ft*/, int /*objectID*/) { NOT_BUILT(); }

std::shared_ptr<BuildingData> QELUtility::GetBuildingData(int /*objectID*/) { NOT_BUILT(); }

Node* QELUtility::GetMagicPrefab(QELObjectID /*objectID*/, int /*level*/) { NOT_BUILT(); }

Node* QELUtility::GetArmyPrefab(QELObjectID /*objectID*/, int /*level*/) { NOT_BUILT(); }

// Returns a reference and not a copy, so changes made through it reach the original structure.
QELUtility::AvatarStruct& QELUtility::GetArmyStruct(QELObjectID /*objectID*/, int /*level*/) {
  NOT_BUILT();
}

void QELUtility::FreeArmyMat() { NOT_BUILT(); }

// The result is a string, not a material object.
std::string QELUtility::GetAvaterMaterial(int /*avaterID*/, int /*level*/) { NOT_BUILT(); }

void QELUtility::SetLayer(Node* /*root*/, int /*layer*/) { NOT_BUILT(); }

void QELUtility::SetSpritePerfectScale(Image* /*sprite*/, float /*refWidth*/) { NOT_BUILT(); }

// The two overloads differ in the reference: this one takes a size with two components, the other
// a width alone.
void QELUtility::SetSpritePerfectScale(Image* /*sprite*/, Vec2 /*refSize*/) { NOT_BUILT(); }

QELUtility::BoundsRect QELUtility::GetConstrainBounds(Node* /*root*/, Vec2 /*refSize*/) {
  NOT_BUILT();
}

// A bare nullptr fits both pointer overloads and is ambiguous, so a caller has to cast it to the
// type it means.
std::string QELUtility::GetItemName(const ItemConfig* /*itCf*/) { NOT_BUILT(); }

std::string QELUtility::GetItemName(const Inv::Item* /*it*/) { NOT_BUILT(); }

std::string QELUtility::GetItemName(const std::string& /*item_code*/) { NOT_BUILT(); }

std::string QELUtility::GetItemNameCN(const ItemConfig* /*itCf*/) { NOT_BUILT(); }

std::string QELUtility::GetItemNameCN(const std::string& /*item_code*/) { NOT_BUILT(); }

Resource QELUtility::ConvertPurchaseTypeToRes(QELPurchaseType /*type*/) { NOT_BUILT(); }

std::string QELUtility::ConvertServerResName(Resource /*r*/) { NOT_BUILT(); }

std::string QELUtility::ConvertServerGiftName(int /*gid*/) { NOT_BUILT(); }

bool QELUtility::CheckEnoughResource(Resource /*res*/, int /*cost*/) { NOT_BUILT(); }

// Both records have the same type, so the compiler does not notice when source and target are
// swapped.
bool QELUtility::CloneSameProperties(const VqJson::AnyRecord& /*srcObj*/,
                                     const VqJson::AnyRecord& /*newObj*/) {
  NOT_BUILT();
}

std::shared_ptr<protocol::s2c::Scmd30010_NewGeneralMessage> QELUtility::GetNewMsgFromJosnData(
    int /*type*/, const JsonValue& /*has*/) {
  NOT_BUILT();
}

std::string QELUtility::DocumentsDir() { NOT_BUILT(); }

void QELUtility::SaveToDocuments(const std::string& /*filename*/, const std::string& /*bts*/) {
  NOT_BUILT();
}

// The optional result keeps an absent file apart from an empty one.
std::optional<std::string> QELUtility::ReadFromDocuments(const std::string& /*filename*/) {
  NOT_BUILT();
}

// The key is passed to both this and DecryptoString, so the reading side has to know it too.
std::string QELUtility::EncryptoString(int /*keyInt*/, const std::string& /*srcStr*/) {
  NOT_BUILT();
}

std::string QELUtility::DecryptoString(int /*keyInt*/, const std::string& /*bts*/) { NOT_BUILT(); }

// This and the getters down to GetMagicPreData return bare pointers, which carry no ownership.
AchievementPreData* QELUtility::GetAchievementPreData() { NOT_BUILT(); }

RecAchievementPreData* QELUtility::GetRecAchievementPreData() { NOT_BUILT(); }

VipPrevilegePredefineData* QELUtility::GetVipPreData() { NOT_BUILT(); }

VipPackPredefineData* QELUtility::GetVipPackPreData() { NOT_BUILT(); }

NaturalPredefinedData* QELUtility::GetNaturalPreData() { NOT_BUILT(); }

DecorationPreData* QELUtility::GetDecorationPreData() { NOT_BUILT(); }

SkillPredefinedData* QELUtility::GetSkillPreData() { NOT_BUILT(); }

TemplePreData* QELUtility::GetTemplePreData() { NOT_BUILT(); }

ServerStatePreData* QELUtility::GetServerStatePreData() { NOT_BUILT(); }

RobResourceLimitPreData* QELUtility::GetRobResLimitPreData() { NOT_BUILT(); }

MagicPredefinedData* QELUtility::GetMagicPreData() { NOT_BUILT(); }

DESCRIBE(QELUtility::AvatarStruct) { FIELDS(prefab, mat, render); }

DESCRIBE(QELUtility::BoundsRect) { FIELDS(positon, scale); }
