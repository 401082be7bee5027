/*
 * Describes the component and its nested records, and turns two colours into bracketed hex tags
 * for use in text. Each tag is built at the first request and kept in its record, so later calls
 * return a reference to the stored string. The current screen is reached through a reference local
 * to this file.
 */
#include "pet_modes/UIPetCultivateManager.h"

namespace QelPet {

DESCRIBE(UIPetCultivateManager::KeyRef) { FIELDS(time, value, inTangent, outTangent); }

DESCRIBE(UIPetCultivateManager::ObjectPosCurvesData) { FIELDS(name, path, length, kRefs); }

std::vector<CurveKey> UIPetCultivateManager_ObjectPosCurvesData::Keys() const { NOT_BUILT(); }

DESCRIBE(UIPetCultivateManager::TextColorRef) { FIELDS(txtHintColor, txtEffectColor); }

static std::string tagOf(Color colour) {
  const auto part = [](float share) { return num::clamp(num::round(share * 255), 0, 255); };
  return fmt::format("[{:02X}{:02X}{:02X}]", part(colour.r), part(colour.g), part(colour.b));
}

const std::string& UIPetCultivateManager_TextColorRef::PlixHintColor() {
  // Empty means not built yet, since a finished tag has eight characters. Once built, the tag no
  // longer follows changes to txtHintColor.
  if (mHintClr.empty()) mHintClr = tagOf(txtHintColor);
  return mHintClr;
}

const std::string& UIPetCultivateManager_TextColorRef::PlixEffectColor() {
  // Has its own cache, so asking for one tag does not build the other.
  if (mEffectClr.empty()) mEffectClr = tagOf(txtEffectColor);
  return mEffectClr;
}

DESCRIBE(UIPetCultivateManager::ACultivate, Component) {}

bool UIPetCultivateManager_ACultivate::SetRequiredDesc(
    const std::vector<std::shared_ptr<Inv::Item>>& /*items*/, std::string& /*text*/) {
  NOT_BUILT();
}

bool UIPetCultivateManager_ACultivate::SetResourcDesc(
    const std::vector<std::shared_ptr<Inv::ResItem>>& /*resources*/, std::string& /*text*/) {
  NOT_BUILT();
}

DESCRIBE(UIPetCultivateManager, Component) {
  PARTS(normalColor, exceptionColor, cTabRoot, curvesX, curvesY, animSuccess);
  HANDLERS(OnCloseClick, OnPopupDescClick, OnPopupDescCloseClick, OnTabClick);
}

Ref<UIPetCultivateManager> UIPetCultivateManager::Open() { NOT_BUILT(); }

void UIPetCultivateManager::Close() { NOT_BUILT(); }

static Static<Ref<UIPetCultivateManager>> openScreen;

// Returns a copy of the held reference and does not open a screen, so callers must be ready for an
// empty one.
Ref<UIPetCultivateManager> UIPetCultivateManager::Instance() { return *openScreen; }

float UIPetCultivateManager::PlaySuccessAnim(Vec3 /*from*/, Vec3 /*to*/) { NOT_BUILT(); }

void UIPetCultivateManager::onStart() { NOT_BUILT(); }

void UIPetCultivateManager::onDestroy() { NOT_BUILT(); }

void UIPetCultivateManager::OnCloseClick() { NOT_BUILT(); }

void UIPetCultivateManager::OnPopupDescClick() { NOT_BUILT(); }

void UIPetCultivateManager::OnPopupDescCloseClick() { NOT_BUILT(); }

void UIPetCultivateManager::SetMoshen3dModeView(bool /*show*/) { NOT_BUILT(); }

Ref<UiRoot> UIPetCultivateManager::TopUIRoot() { NOT_BUILT(); }

void UIPetCultivateManager::SetFullScreenSize(Image* /*sprite*/) { NOT_BUILT(); }

void UIPetCultivateManager::OnTabClick(bool /*on*/) { NOT_BUILT(); }

}  // namespace QelPet
