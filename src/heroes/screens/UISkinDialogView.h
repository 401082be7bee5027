// What one skin is, beside the one that it would replace, and the choices that the caller offers.
// One at a time; any choice closes it.
#pragma once

#include "engine/object/Component.h"

class Node;
class ScriptTable;
namespace Inv {
struct Item;
struct SkinData;
}  // namespace Inv
namespace QuvData {
class LuaObserverProxy;
}
namespace QuvUI {
class UIItemDesc;
}

namespace QuvUI {

class UISkinDialogView : public Component {
 public:
  struct UiOptionButton {
    Ref<Node> btn;  // free while it is hidden
    std::string result;
    int index = -1;
    DESCRIBED(UiOptionButton)
  };
  using OptionDlg =
      Delegate<void(const std::shared_ptr<Inv::SkinData>& skin, const std::string& caption)>;
  using Captions = std::vector<std::string>;

  static constexpr const char* cNormalBtnBg = "BtnGreen";
  static constexpr const char* cHighBtnBg = "BtnRed02";

  Ref<UIItemDesc> comSkinView, mainSkinView;
  Ref<Node> pfbNormalBtn, pfbAdvanceBtn;

  // None when the item is no skin.
  static Ref<UISkinDialogView> Open(const std::shared_ptr<Inv::Item>& skin,
                                    const std::shared_ptr<Inv::Item>& comparison);
  static void Close();

  void SetOptions(const OptionDlg& onOption, const Captions& normal, const Captions& advanced);
  void InitOptionButtons(const Captions& normal, const Captions& advanced);
  void SetLuaOptions(const std::shared_ptr<ScriptTable>& normal,
                     const std::shared_ptr<ScriptTable>& advanced);
  const std::shared_ptr<QuvData::LuaObserverProxy>& LuaProxy();
  void RemoveLuaProxy();
  void SetCustomButtonStyle(const std::string& caption, const std::string& sprite, Vec3 position);
  void RefreshGift() {}
  void OnDiscardClick();
  void OnCloseClick();

  void onDestroy() override;

 private:
  using Buttons = std::vector<std::shared_ptr<UiOptionButton>>;

  void InitView(const std::shared_ptr<Inv::SkinData>& skin,
                const std::shared_ptr<Inv::SkinData>& comparison);
  void RefreshBooks();
  void FillRow(Buttons& row, Node* pfb, const Captions& captions);
  void OnOptionBtnClick(Node* button);

  std::shared_ptr<Inv::SkinData> mData;
  Buttons mUiOptNormalBtns, mUiOptAdvanceBtns;
  OptionDlg mOptCall;
  std::shared_ptr<QuvData::LuaObserverProxy> mLuaProxy;
  DESCRIBED(UISkinDialogView)
};

}  // namespace QuvUI
