#include "heroes/screens/UISkinDialogView.h"

namespace QuvUI {

DESCRIBE(UISkinDialogView, Component) {
  PARTS(comSkinView, mainSkinView, pfbNormalBtn, pfbAdvanceBtn);
  HANDLERS(OnDiscardClick, OnCloseClick);
}

Ref<UISkinDialogView> UISkinDialogView::Open(const std::shared_ptr<Inv::Item>& /*skin*/,
                                             const std::shared_ptr<Inv::Item>& /*comparison*/) {
  NOT_BUILT();
}

void UISkinDialogView::Close() { NOT_BUILT(); }

void UISkinDialogView::SetOptions(const OptionDlg& /*onOption*/, const Captions& /*normal*/,
                                  const Captions& /*advanced*/) {
  NOT_BUILT();
}

void UISkinDialogView::InitOptionButtons(const Captions& /*normal*/, const Captions& /*advanced*/) {
  NOT_BUILT();
}

void UISkinDialogView::SetLuaOptions(const std::shared_ptr<ScriptTable>& /*normal*/,
                                     const std::shared_ptr<ScriptTable>& /*advanced*/) {
  NOT_BUILT();
}

const std::shared_ptr<QuvData::LuaObserverProxy>& UISkinDialogView::LuaProxy() { NOT_BUILT(); }

void UISkinDialogView::RemoveLuaProxy() { NOT_BUILT(); }

void UISkinDialogView::SetCustomButtonStyle(const std::string& /*caption*/,
                                            const std::string& /*sprite*/, Vec3 /*position*/) {
  NOT_BUILT();
}

void UISkinDialogView::OnDiscardClick() { NOT_BUILT(); }

void UISkinDialogView::OnCloseClick() { NOT_BUILT(); }

void UISkinDialogView::onDestroy() { NOT_BUILT(); }

void UISkinDialogView::InitView(const std::shared_ptr<Inv::SkinData>& /*skin*/,
                                const std::shared_ptr<Inv::SkinData>& /*comparison*/) {
  NOT_BUILT();
}

void UISkinDialogView::RefreshBooks() { NOT_BUILT(); }

void UISkinDialogView::FillRow(Buttons& /*row*/, Node* /*pfb*/, const Captions& /*captions*/) {
  NOT_BUILT();
}

void UISkinDialogView::OnOptionBtnClick(Node* /*button*/) { NOT_BUILT(); }

DESCRIBE(UISkinDialogView::UiOptionButton) { FIELDS(btn, result, index); }

}  // namespace QuvUI
