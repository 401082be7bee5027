#include "core/QELUtility.h"

DESCRIBE_ENUM(ObjectType) { MEMBERS(OT_Building, OT_Avatar); }

DESCRIBE_ENUM(QELPurchaseType) { MEMBERS(Gem, Gold, Food, Iron, Cash); }

DESCRIBE(QELUtility) {}

MapPos QELUtility::WorldPosToMapPos(Vec3 /*pos*/, ObjectType /*ot*/) { NOT_BUILT(); }

Vec3 QELUtility::MapPosToWorldPos(const MapPos& /*cell*/, ObjectType /*ot*/) { NOT_BUILT(); }

int QELUtility::TwoDimenToOneDimen(const MapPos& /*cell*/, ObjectType /*ot*/) { NOT_BUILT(); }

MapPos QELUtility::OneDimenToTwoDimen(int /*pos*/, ObjectType /*ot*/) { NOT_BUILT(); }

int QELUtility::WorldPosToOneDimen(Vec3 /*pos*/, ObjectType /*ty*/) { NOT_BUILT(); }

Vec3 QELUtility::OneDimenToWorldPos(int /*lefttop*/, ObjectType /*ty*/) { NOT_BUILT(); }

MapPos QELUtility::ConvertMicroToMacro(const MapPos& /*cell*/) { NOT_BUILT(); }

std::vector<MapPos> QELUtility::ConvertMacroToMicro(const MapPos& /*cell*/) { NOT_BUILT(); }

std::vector<MapPos> QELUtility::ConvertMacroCenterToMicro(const MapPos& /*cell*/) { NOT_BUILT(); }

Vec3 QELUtility::LeftTopToBuildingPos(const MapPos& /*leftTop*/, int /*width*/, int /*height*/) {
  NOT_BUILT();
}

Vec3 QELUtility::LeftTopToBuildingPos(const MapRect& /*rect*/) { NOT_BUILT(); }

Vec3 QELUtility::DeltaMapPosToWorldPos(const MapPos& /*delta*/) { NOT_BUILT(); }

float QELUtility::Distance(Vec3 /*a*/, Vec3 /*b*/) { NOT_BUILT(); }

int QELUtility::Distance(const MapPos& /*a*/, const MapPos& /*b*/) { NOT_BUILT(); }

bool QELUtility::InAttackRange(Vec3 /*a*/, Vec3 /*b*/, float /*range*/) { NOT_BUILT(); }

bool QELUtility::InAttackRange(Vec3 /*a*/, Vec3 /*b*/, float /*range*/, float /*forbidRange*/) {
  NOT_BUILT();
}

Vec3 QELUtility::GetNearestPos(Vec3 /*start*/, Vec3 /*end*/, float /*minDs*/) { NOT_BUILT(); }

std::vector<MapPos> QELUtility::Bresenham_SuperCover(const MapPos& /*start*/,
                                                     const MapPos& /*end*/) {
  NOT_BUILT();
}

int QELUtility::ConvertToSec(int /*day*/, int /*hour*/, int /*minute*/, int /*second*/) {
  NOT_BUILT();
}

std::string QELUtility::ConvertToString(int /*day*/, int /*hour*/, int /*minute*/, int /*second*/) {
  NOT_BUILT();
}

std::string QELUtility::ConvertToString(int /*sec*/) { NOT_BUILT(); }

std::string QELUtility::ConvertToStringShort(int /*sec*/) { NOT_BUILT(); }

std::string QELUtility::ConvertUnixTimestamp(int /*time*/, const std::string& /*fmt*/) {
  NOT_BUILT();
}

int QELUtility::PlayerExp2Level(int /*exp*/, float& /*ratio*/) { NOT_BUILT(); }

int QELUtility::PlayerExp2Level(int /*exp*/) { NOT_BUILT(); }

int QELUtility::CalcExp(int /*level*/) { NOT_BUILT(); }

int QELUtility::TotalExpFromlv1(int /*level*/) { NOT_BUILT(); }

int QELUtility::CalcHeroExp(int /*level*/) { NOT_BUILT(); }

int QELUtility::CalcHeroLevel(int /*curLv*/, int /*curExp*/, int /*addExp*/) { NOT_BUILT(); }

int QELUtility::BuildingUpgradeExp(int /*level*/, int /*cost*/) { NOT_BUILT(); }

int QELUtility::GetEmpireCapacity(int /*empireLevel*/) { NOT_BUILT(); }

int QELUtility::ConvertTimeToGem(int /*sec*/) { NOT_BUILT(); }

int QELUtility::ConvertTrainTimeToGem(int /*sec*/) { NOT_BUILT(); }

int QELUtility::ConvertTrainTimeToGemEx(int /*sec*/) { NOT_BUILT(); }

int QELUtility::ConvertResourceToGem(int /*num*/) { NOT_BUILT(); }

int QELUtility::ConvertResourceIronToGem(int /*num*/) { NOT_BUILT(); }

int QELUtility::GetMatchCost(int /*townCenterLevel*/) { NOT_BUILT(); }

int QELUtility::sMatchRatio() { NOT_BUILT(); }

void QELUtility::sMatchRatio(int /*ratio*/) { NOT_BUILT(); }

int QELUtility::Price4VipLevel(int /*level*/) { NOT_BUILT(); }

int QELUtility::GetTotalRobMaxCount(int /*townCenterLevel*/) { NOT_BUILT(); }

int QELUtility::GetCollectorRobMaxCount(int /*townCenterLevel*/) { NOT_BUILT(); }

bool QELUtility::IsLetterDecoration(int /*objectID*/) { NOT_BUILT(); }

bool QELUtility::IsFavoriteType(FavoriteTarget /*ft*/, int /*objectID*/) { NOT_BUILT(); }

std::shared_ptr<BuildingData> QELUtility::GetBuildingData(int /*objectID*/) { NOT_BUILT(); }

Node* QELUtility::GetMagicPrefab(QELObjectID /*objectID*/, int /*level*/) { NOT_BUILT(); }

Node* QELUtility::GetArmyPrefab(QELObjectID /*objectID*/, int /*level*/) { NOT_BUILT(); }

QELUtility::AvatarStruct& QELUtility::GetArmyStruct(QELObjectID /*objectID*/, int /*level*/) {
  NOT_BUILT();
}

void QELUtility::FreeArmyMat() { NOT_BUILT(); }

std::string QELUtility::GetAvaterMaterial(int /*avaterID*/, int /*level*/) { NOT_BUILT(); }

void QELUtility::SetLayer(Node* /*root*/, int /*layer*/) { NOT_BUILT(); }

void QELUtility::SetSpritePerfectScale(Image* /*sprite*/, float /*refWidth*/) { NOT_BUILT(); }

void QELUtility::SetSpritePerfectScale(Image* /*sprite*/, Vec2 /*refSize*/) { NOT_BUILT(); }

QELUtility::BoundsRect QELUtility::GetConstrainBounds(Node* /*root*/, Vec2 /*refSize*/) {
  NOT_BUILT();
}

std::string QELUtility::GetItemName(const ItemConfig* /*itCf*/) { NOT_BUILT(); }

std::string QELUtility::GetItemName(const Inv::Item* /*it*/) { NOT_BUILT(); }

std::string QELUtility::GetItemName(const std::string& /*item_code*/) { NOT_BUILT(); }

std::string QELUtility::GetItemNameCN(const ItemConfig* /*itCf*/) { NOT_BUILT(); }

std::string QELUtility::GetItemNameCN(const std::string& /*item_code*/) { NOT_BUILT(); }

Resource QELUtility::ConvertPurchaseTypeToRes(QELPurchaseType /*type*/) { NOT_BUILT(); }

std::string QELUtility::ConvertServerResName(Resource /*r*/) { NOT_BUILT(); }

std::string QELUtility::ConvertServerGiftName(int /*gid*/) { NOT_BUILT(); }

bool QELUtility::CheckEnoughResource(Resource /*res*/, int /*cost*/) { NOT_BUILT(); }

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

std::optional<std::string> QELUtility::ReadFromDocuments(const std::string& /*filename*/) {
  NOT_BUILT();
}

std::string QELUtility::EncryptoString(int /*keyInt*/, const std::string& /*srcStr*/) {
  NOT_BUILT();
}

std::string QELUtility::DecryptoString(int /*keyInt*/, const std::string& /*bts*/) { NOT_BUILT(); }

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
