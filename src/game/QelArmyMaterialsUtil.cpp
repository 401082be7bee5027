/*
 * Describes the utility with an empty list and its nested AvatarMatRef with four fields, and gives
 * the methods bodies that consist of NOT_BUILT() alone. No argument is read, which is why the
 * parameter names stand in comments. The three Update3DAvatarMaterial overloads differ in what
 * they take: nothing, a list of avatars or one avatar.
 */
#include "game/QelArmyMaterialsUtil.h"

DESCRIBE(QelArmyMaterialsUtil) {}

QelArmyMaterialsUtil::QelArmyMaterialsUtil() { NOT_BUILT(); }

void QelArmyMaterialsUtil::SetArmyMapping(int /*aid*/, int /*lv*/, int /*val*/) { NOT_BUILT(); }

int QelArmyMaterialsUtil::ConvertArmyLevel(int /*aId*/, int /*lv*/) const { NOT_BUILT(); }

Ref<Material> QelArmyMaterialsUtil::GetAvatarMaterial(int /*aId*/, int /*lv*/) { NOT_BUILT(); }

void QelArmyMaterialsUtil::FreeAvatarMaterial(int /*aId*/, int /*lv*/) { NOT_BUILT(); }

std::shared_ptr<QelArmyMaterialsUtil::AvatarMatRef> QelArmyMaterialsUtil::GetMatRef(
    int /*aId*/, int /*lv*/) const {
  NOT_BUILT();
}

void QelArmyMaterialsUtil::Update3DAvatarMaterial() { NOT_BUILT(); }

void QelArmyMaterialsUtil::Update3DAvatarMaterial(const std::vector<Ref<QELAvatar>>& /*armies*/) {
  NOT_BUILT();
}

void QelArmyMaterialsUtil::Update3DAvatarMaterial(QELAvatar* /*avatar*/) { NOT_BUILT(); }

DESCRIBE(QelArmyMaterialsUtil::AvatarMatRef) { FIELDS(mat, avatarId, level, cnt); }
