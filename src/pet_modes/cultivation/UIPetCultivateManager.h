// The screen where pets grow. Its tabs derive from ACultivate; it opens them, plays the animation
// of success and knows the colours of numbers that suffice and of those that don't.
#pragma once

#include "engine/object/Component.h"

class ClipPlayer;
class Image;
class UICheckboxEx;
class UIItemRef;
class UiRoot;
struct CurveKey;

namespace Inv {
struct Item;
struct ResItem;
}  // namespace Inv

namespace QelPet {

class UIPetItemRef;
struct PetItem;

struct UIPetCultivateManager_KeyRef {
  float time = 0, value = 0, inTangent = 0, outTangent = 0;
  DESCRIBED(UIPetCultivateManager_KeyRef)
};

// How something flies, along one axis.
struct UIPetCultivateManager_ObjectPosCurvesData {
  std::string name, path;
  int length = 0;
  std::vector<UIPetCultivateManager_KeyRef> kRefs;

  std::vector<CurveKey> Keys() const;
  DESCRIBED(UIPetCultivateManager_ObjectPosCurvesData)
};

struct UIPetCultivateManager_TextColorRef {
  Color txtHintColor, txtEffectColor;

  const std::string& PlixHintColor();  // as they stand in texts
  const std::string& PlixEffectColor();

 private:
  std::string mHintClr, mEffectClr;
  DESCRIBED(UIPetCultivateManager_TextColorRef)
};

class UIPetCultivateManager_ACultivate : public Component {
 public:
  virtual void Enter() {}
  virtual void Exit() {}

  // The texts of what is needed, and whether it is there.
  bool SetRequiredDesc(const std::vector<std::shared_ptr<Inv::Item>>& items, std::string& text);
  bool SetResourcDesc(const std::vector<std::shared_ptr<Inv::ResItem>>& resources,
                      std::string& text);

 protected:
  using Icons = std::vector<Ref<UIPetItemRef>>;

  // One for each kind of pet: the player's, or a sample.
  static void ShowPets(Icons& icons, UIPetItemRef* pfb,
                       const Delegate<void(UIItemRef* icon)>& onClick);
  static void ShowPet(UIPetItemRef& icon, const std::shared_ptr<PetItem>& pet);
  static Ref<UIPetItemRef> IconOf(const Icons& icons, const std::string& pet_id);
  static void Tell(const std::string& key);
  DESCRIBED(UIPetCultivateManager_ACultivate)
};

class UIPetCultivateManager : public Component {
 public:
  using ACultivate = UIPetCultivateManager_ACultivate;
  using KeyRef = UIPetCultivateManager_KeyRef;
  using ObjectPosCurvesData = UIPetCultivateManager_ObjectPosCurvesData;
  using TextColorRef = UIPetCultivateManager_TextColorRef;

  static constexpr const char* UIResName = "UIPetCultivateManager";

  TextColorRef normalColor, exceptionColor;
  std::string cTabRoot = "uiRoot/Tabs";
  ObjectPosCurvesData curvesX, curvesY;
  Ref<ClipPlayer> animSuccess;

  static Ref<UIPetCultivateManager> Open();
  static void Close();
  static Ref<UIPetCultivateManager> Instance();
  static float PlaySuccessAnim(Vec3 from, Vec3 to);  // how long it takes

  // The number that the player has, in the colour that says whether it suffices.
  static std::string Owned(int owned, int required);

  void onWake() override;
  void onStart() override;
  void OnCloseClick();
  void OnPopupDescClick();
  void OnPopupDescCloseClick();
  void SetMoshen3dModeView(bool show);
  Ref<UiRoot> TopUIRoot();
  void SetFullScreenSize(Image* sprite);
  void OnTabStateChanged(UICheckboxEx* tab);

 private:
  Routine OpenTheFirstUI();

  std::vector<Ref<UICheckboxEx>> mTabs;
  Ref<UiRoot> mUIRoot;
  DESCRIBED(UIPetCultivateManager)
};

}  // namespace QelPet
