// Kinds of objects, their templates, and widgets fitted into boxes.
#include "game/QELUtility.h"

#include "battle/units/FavoriteTarget.h"
#include "battle/units/UnitTemplates.h"
#include "boot/start/GameDataLoader.h"
#include "engine/draw/Renderer.h"
#include "engine/object/Node.h"
#include "engine/store/Resources.h"
#include "engine/widgets/Image.h"
#include "game/buildings/BuildingKinds.h"
#include "game/effects_and_sound/QelArmyMaterialsUtil.h"
#include "game/objects/QELObjectID.h"
#include "shop/vip/VipPackPredefineData.h"
#include "shop/vip/VipPrevilegePredefineData.h"

DESCRIBE_ENUM(ObjectType) { MEMBERS(OT_Building, OT_Avatar); }

DESCRIBE_ENUM(QELPurchaseType) { MEMBERS(Gem, Gold, Food, Iron, Cash); }

DESCRIBE(QELUtility) {}

DESCRIBE(QELUtility::AvatarStruct) { FIELDS(prefab, mat, render); }

DESCRIBE(QELUtility::BoundsRect) { FIELDS(positon, scale); }

namespace {

// Templates by object and level. One that is missing is kept as none and not looked for again.
Static<Dictionary<int, Dictionary<int, QELUtility::AvatarStruct>>> avatarDict_;
Static<Dictionary<int, Dictionary<int, Ref<Node>>>> magicDict_;

// The file name is the enum's text without its prefix: AID_Footman with the folder Avatar/ gives
// Avatar/Footman. The level plays no part, so it only separates cache entries.
Ref<Node> loadTemplate(const std::string& folder, QELObjectID objectID, std::string_view prefix) {
  return Resources::load<Node>(folder + text::replace(enumText(objectID), prefix, ""));
}

// The picture of an image in its own size.
std::optional<Vec2> innerSize(const Image* sprite) {
  // Without an image or a frame there is no size, and callers then leave the widget alone.
  // Otherwise pixels are divided by density: 200 x 100 at density 2 gives 100 x 50.
  const Atlas::Frame* frame = sprite ? sprite->frame() : nullptr;
  if (!frame) return {};
  return Vec2{frame->inner.width, frame->inner.height} / frame->density;
}

// The tighter side decides and 1 is the cap: 200 x 100 into 100 x 100 gives 0.5, and 50 x 50 into
// the same box gives 1. A side of zero against a positive box gives infinity, so it sets no limit.
float shrinkToFit(Vec2 size, Vec2 box) { return std::min({box.x / size.x, box.y / size.y, 1.0f}); }

}  // namespace

// Relies on the letter ids being consecutive, with no other object between them.
bool QELUtility::IsLetterDecoration(int objectID) {
  return objectID >= DID_CopperLetterA && objectID <= DID_CopperLetterZ;
}

bool QELUtility::IsFavoriteType(FavoriteTarget ft, int objectID) {
  static const std::set<int> resources{BID_GoldMine, BID_Farm, BID_GoldStorage, BID_Barn,
                                       BID_IronStorage};
  static const std::set<int> defenses{BID_ArcherTower,   BID_FireBombard,  BID_IceBombard,
                                      BID_RocketDefence, BID_VulcanStatue, BID_JupiterStatue,
                                      BID_BallistaTower, BID_AntiAirTower, BID_HellTower,
                                      BID_GuardianEagle, BID_PetTower,     BID_PetTower2};
  switch (ft) {
    // No preference means that no object counts as a favourite, not that all do.
    case FTT_Any:
      return false;
    case FTT_Resource:
      return resources.contains(objectID);
    case FTT_Defense:
      return defenses.contains(objectID);
    case FTT_Wall:
      return objectID == BID_Wall;
    case FTT_Tauren:
      return objectID == AID_Tauren;
    case FTT_Centaur:
      return objectID == AID_Centaur;
    default:  // the other troops stand in the order of their ids
      // A target two places after FTT_Footman matches AID_Footman + 2, so both enums must keep the
      // same order up to FTT_Titan; later values match nothing. Tauren and Centaur have their own
      // cases above and need not fit this order.
      return ft <= FTT_Titan && objectID == AID_Footman + (ft - FTT_Footman);
  }
}

std::shared_ptr<BuildingData> QELUtility::GetBuildingData(int objectID) {
  return BuildingKind::of(objectID).newRecord();
}

Node* QELUtility::GetMagicPrefab(QELObjectID objectID, int level) {
  auto& levels = (*magicDict_)[objectID];
  // Tests for the key and not for a null template, so a failed load is remembered and the file is
  // not looked for on each call.
  if (!levels.contains(level)) levels[level] = loadTemplate("Magic/", objectID, "TMID_");
  return levels[level];
}

Node* QELUtility::GetArmyPrefab(QELObjectID objectID, int level) {
  return GetArmyStruct(objectID, level).prefab;
}

// Returns a reference into the cache, which FreeArmyMat invalidates, so don't hold it across that
// call.
QELUtility::AvatarStruct& QELUtility::GetArmyStruct(QELObjectID objectID, int level) {
  auto& levels = (*avatarDict_)[objectID];
  if (!levels.contains(level)) {
    const Ref<Node> drawn = loadTemplate("Avatar/", objectID, "AID_");
    // A template from the Avatar folder wins; UnitTemplates is the fallback.
    levels[level].prefab = drawn ? drawn : UnitTemplates::of(objectID);
  }
  AvatarStruct& army = levels[level];
  // Searched again on later calls until a renderer is found.
  if (!army.render && army.prefab) army.render = army.prefab->find<Renderer>("Root/Avatar");
  if (army.render) {
    // Fetched on each call that has a renderer, so a material that becomes available later is
    // still applied. With none, the renderer keeps the one it has.
    const auto material = QelArmyMaterialsUtil::Instance()->GetAvatarMaterial(objectID, level);
    if (material) army.render->sharedMaterial(material);
  }
  return army;
}

// Also forgets the failed loads, so the next GetArmyStruct tries them again. Magic templates stay
// cached.
void QELUtility::FreeArmyMat() { avatarDict_->clear(); }

// The names follow the ids from AID_Footman to AID_Flamen, so the table and that range must change
// together. The level does not alter the name, but from 5 up the result is empty, as it is for ids
// outside the range.
std::string QELUtility::GetAvaterMaterial(int avaterID, int level) {
  static constexpr const char* names[] = {"FootmanTex",  "ArcherTex",      "ThiefTex",
                                          "CavalryTex",  "BombTrojansTex", "GriffinTex",
                                          "ImperianTex", "FlamenTex"};
  const bool known = avaterID >= AID_Footman && avaterID <= AID_Flamen && level < 5;
  return known ? names[avaterID - AID_Footman] : "";
}

void QELUtility::SetLayer(Node* root, int layer) { root->setLayer(layer); }

void QELUtility::SetSpritePerfectScale(Image* sprite, float refWidth) {
  const std::optional<Vec2> size = innerSize(sprite);
  if (!size) return;
  // The width becomes refWidth and the height follows: 200 x 100 with a refWidth of 50 gives a
  // factor of 0.25 and a local scale of 50, 25, 0.25.
  const float scale = refWidth / size->x;
  sprite->node().localScale({size->x * scale, size->y * scale, scale});
}

void QELUtility::SetSpritePerfectScale(Image* sprite, Vec2 refSize) {
  const std::optional<Vec2> size = innerSize(sprite);
  if (!size) return;
  // The size itself goes into the local scale: 200 x 100 in a 100 x 100 box becomes 100 x 50,
  // while z keeps its value.
  const Vec2 fitted = *size * shrinkToFit(*size, refSize);
  sprite->node().localScale({fitted.x, fitted.y, sprite->node().localScale().z});
}

QELUtility::BoundsRect QELUtility::GetConstrainBounds(Node* root, Vec2 refSize) {
  // Only measures the tree; applying the returned scale and position is left to the caller.
  const Vec2 size = Widget::boundsBelow(*root).size().xy();
  const float scale = shrinkToFit(size, refSize);
  const Vec2 excess = refSize - size;
  BoundsRect fitted;
  fitted.scale = {scale, scale, 1};
  // Shifts only along a side that is too large: 200 x 100 in a 100 x 100 box has scale 0.5 and an
  // excess of -100 and 0, so x is -100 * 0.5 * 0.5 = -25 and y is 0.
  fitted.positon = {std::min(excess.x, 0.0f) * 0.5f * scale,
                    std::min(excess.y, 0.0f) * 0.5f * scale};
  return fitted;
}

VipPrevilegePredefineData* QELUtility::GetVipPreData() {
  return GameDataLoader::LoadOnce<VipPrevilegePredefineData>("VipPrevilege");
}
VipPackPredefineData* QELUtility::GetVipPackPreData() {
  return GameDataLoader::LoadOnce<VipPackPredefineData>("VipPack");
}
