/*
 * Hands out one shared material per troop and material level and counts the units that hold it.
 * GetAvatarMaterial maps the unit's level through a table, loads the material and texture on first
 * use and notes the taking; FreeAvatarMaterial must be called with the same troop and level to
 * undo it. When the count falls to zero, the record goes and the texture is unloaded. Scripts can
 * change the table, after which Update3DAvatarMaterial makes the units of the active scene look
 * again.
 */
#include "game/effects_and_sound/QelArmyMaterialsUtil.h"

#include "engine/draw/Material.h"
#include "engine/store/Resources.h"
#include "game/objects/QELAvatar.h"
#include "game/scenes/QELCamera.h"
#include "game/scenes/SceneManager.h"
#include "scripting/AssetbundleManager.h"

DESCRIBE(QelArmyMaterialsUtil) {}

// Rows are troops counted from firstTroop, columns are levels 0 to 7. In the first row levels 0 to
// 2 share material 1, levels 3 and 4 share 3, and 5, 6 and 7 have their own.
QelArmyMaterialsUtil::QelArmyMaterialsUtil()
    : sMatLevelMapping{{{1, 1, 1, 3, 3, 5, 6, 7},
                        {1, 1, 1, 3, 3, 5, 6, 7},
                        {1, 1, 1, 3, 3, 5, 6, 6},
                        {1, 1, 1, 3, 3, 5, 6, 7},
                        {1, 1, 1, 3, 3, 5, 6, 6},
                        {1, 1, 1, 3, 3, 5, 6, 6},
                        {1, 1, 1, 3, 3, 5, 6, 6},
                        {1, 1, 1, 5, 5, 5, 5, 5},
                        {1, 1, 1, 3, 3, 3, 3, 3},
                        {1, 1, 2, 2, 2, 2, 2, 2},
                        {1, 1, 1, 1, 1, 1, 1, 1},
                        {1, 1, 1, 1, 1, 1, 1, 1},
                        {1, 1, 2, 3, 4, 4, 4, 4},
                        {1, 1, 1, 1, 1, 1, 1, 1},
                        {1, 1, 1, 1, 1, 1, 1, 1}}} {}

// Ignores ids that are no troop and levels outside 0 to 7. Materials already handed out stay as
// they are.
void QelArmyMaterialsUtil::SetArmyMapping(int aid, int lv, int val) {
  if (isTroop(aid) && lv >= 0 && lv < 8) sMatLevelMapping[aid - firstTroop][lv] = val;
}

// Clamps instead of refusing: level 9 reads column 7, and an id past lastTroop reads the last row.
int QelArmyMaterialsUtil::ConvertArmyLevel(int aId, int lv) const {
  return sMatLevelMapping[num::clamp(aId, firstTroop, lastTroop) - firstTroop]
                         [num::clamp(lv, 0, 7)];
}

Ref<Material> QelArmyMaterialsUtil::GetAvatarMaterial(int aId, int lv) {
  if (!isTroop(aId)) return nullptr;
  const int level = ConvertArmyLevel(aId, lv);
  std::shared_ptr<AvatarMatRef> used = GetMatRef(aId, level);
  if (!used) {
    const std::string path = "Avatar/" + enumText(QELObjectID(aId)).substr(4);  // without "AID_"
    Material* material = Resources::load<Material>(fmt::format("{}Mat{}", path, level));
    // Nothing has been counted or noted yet, so a failed load leaves no trace and is tried again
    // next time.
    if (!material) return nullptr;
    material->texture = Resources::load<Texture>(fmt::format("{}Tex{}", path, level));
    used = std::make_shared<AvatarMatRef>(AvatarMatRef{material, QELObjectID(aId), level, 0});
    mAvatarMats.push_back(used);
  }
  ++used->cnt;
  // The key is the level asked for, not the material's. Each taking adds an entry of its own, even
  // for an equal key.
  mTaken.emplace(std::pair(aId, lv), used);
  return used->mat;
}

// The one that was taken for this level, even if scripts have given the level another one since.
void QelArmyMaterialsUtil::FreeAvatarMaterial(int aId, int lv) {
  const auto taken = mTaken.find({aId, lv});
  if (taken == mTaken.end()) return;
  // A copy of the pointer, since erasing the entry next could otherwise end the record while it is
  // still needed.
  const std::shared_ptr<AvatarMatRef> used = taken->second;
  mTaken.erase(taken);
  if (--used->cnt > 0) return;
  // Off the list before the texture is unloaded, so the next request loads both anew instead of
  // finding a material without texture.
  std::erase(mAvatarMats, used);
  if (used->mat && used->mat->texture) {
    used->mat->texture->unload();
    used->mat->texture = nullptr;
  }
  ZVTools::AssetbundleManager::Instance()->UnloadUnusedAssetsByManual();
}

// Expects a level that ConvertArmyLevel has already mapped: for the first troop at level 4 the
// search is for 3.
std::shared_ptr<QelArmyMaterialsUtil::AvatarMatRef> QelArmyMaterialsUtil::GetMatRef(int aId,
                                                                                    int lv) const {
  const auto found = std::ranges::find_if(
      mAvatarMats, [&](const auto& one) { return one->avatarId == aId && one->level == lv; });
  return found == mAvatarMats.end() ? nullptr : *found;
}

void QelArmyMaterialsUtil::Update3DAvatarMaterial() {
  const auto scene = QELCamera::ActiveScene();
  Update3DAvatarMaterial(scene->GetArmyList());
  Update3DAvatarMaterial(scene->GetEnemyArmyList());
}

void QelArmyMaterialsUtil::Update3DAvatarMaterial(const std::vector<Ref<QELAvatar>>& armies) {
  for (const Ref<QELAvatar>& army : armies) Update3DAvatarMaterial(army);
}

void QelArmyMaterialsUtil::Update3DAvatarMaterial(QELAvatar* avatar) {
  if (avatar) avatar->UpdateLevelMaterial();
}

DESCRIBE(QelArmyMaterialsUtil::AvatarMatRef) { FIELDS(mat, avatarId, level, cnt); }
