#include "pets/EffectUtils.h"

namespace QelPet {

DESCRIBE(EffectUtils) {}

std::string EffectUtils::GetUsedCfxName(PetData* /*pet*/, Conf::UsedApplySk /*kind*/) {
  NOT_BUILT();
}

Ref<Node> EffectUtils::NewUsedCfxInst(PetData* /*pet*/, Conf::UsedApplySk /*kind*/,
                                      bool /*identity*/) {
  NOT_BUILT();
}

void EffectUtils::PlayUsedSound(PetData* /*pet*/, Conf::UsedApplySk /*kind*/) { NOT_BUILT(); }

void EffectUtils::PlayUsedEffect(PetData* /*pet*/, Conf::UsedApplySk /*kind*/, float /*duration*/) {
  NOT_BUILT();
}

void EffectUtils::PlayUsedTgtEffect(PetData* /*pet*/, Conf::UsedApplySk /*kind*/,
                                    QELObject* /*target*/, float /*duration*/) {
  NOT_BUILT();
}

void EffectUtils::PlayUsedTgtEffect(PetData* /*pet*/, const Conf::PetUsedCfxConf* /*row*/,
                                    QELObject* /*target*/, float /*duration*/) {
  NOT_BUILT();
}

Ref<Node> EffectUtils::PlayEffect(QELObject* /*target*/, const std::string& /*name*/,
                                  float /*duration*/, const Done& /*done*/) {
  NOT_BUILT();
}

Ref<Node> EffectUtils::PlayEffect(QELObject* /*target*/, const Conf::PetEffectConf* /*row*/,
                                  float /*duration*/, const Done& /*done*/) {
  NOT_BUILT();
}

void EffectUtils::CheckAutoDestroyEffect(Node* /*instance*/, const Conf::PetEffectConf& /*row*/,
                                         float /*duration*/, const Done& /*done*/) {
  NOT_BUILT();
}

Ref<Node> EffectUtils::LoadPetEffect(const std::string& /*name*/) { NOT_BUILT(); }

Ref<Node> EffectUtils::LoadPetEffect(const Conf::PetEffectConf& /*row*/) { NOT_BUILT(); }

void EffectUtils::ClosePetUi(Node* /*screen*/) { NOT_BUILT(); }

void EffectUtils::ClosePetUiEx(Node* /*screen*/, const Action& /*callback*/) { NOT_BUILT(); }

void EffectUtils::AutoInactiveUi(Node* /*object*/, float /*delay*/, const Action& /*callback*/) {
  NOT_BUILT();
}

void EffectUtils::PlayTgtDirCfx(QELObject* /*target*/) { NOT_BUILT(); }

}  // namespace QelPet
