#include "scripting/UiLuaAssist.h"

namespace QuvLua {

DESCRIBE_ENUM(cUiCellSk) { MEMBERS(None, OnClick, OnDrop); }

DESCRIBE_ENUM(cUiItemSk) { MEMBERS(None, OnClick, OnDrop); }

DESCRIBE_ENUM(cCustomBtnSk) { MEMBERS(None, OnClick, OnDoubleClick); }

DESCRIBE(UiLuaAssist, Component) {
  PROPERTIES(LuaProxy, View);
  FUNCTIONS(AddAssist, Clear, Notify, ClearLuaProxy, InitEvents);
}

Ref<UiLuaAssist> UiLuaAssist::AddAssist(Node* /*go*/, const Type& /*cls*/) { NOT_BUILT(); }

const std::shared_ptr<QuvData::LuaObserverProxy>& UiLuaAssist::LuaProxy() { NOT_BUILT(); }

Ref<Component> UiLuaAssist::View() const { NOT_BUILT(); }

void UiLuaAssist::onDestroy() { NOT_BUILT(); }

void UiLuaAssist::Clear() { NOT_BUILT(); }

void UiLuaAssist::Notify(const ValueList& /*args*/) { NOT_BUILT(); }

void UiLuaAssist::ClearLuaProxy() { NOT_BUILT(); }

DESCRIBE(CheckBoxLuaAssist, UiLuaAssist) {}

void CheckBoxLuaAssist::InitEvents() { NOT_BUILT(); }

DESCRIBE(UIPageNavigatorLuaAssist, UiLuaAssist) {}

void UIPageNavigatorLuaAssist::InitEvents() { NOT_BUILT(); }

void UIPageNavigatorLuaAssist::onDestroy() { NOT_BUILT(); }

DESCRIBE(UiCellLuaAssist, UiLuaAssist) {}

void UiCellLuaAssist::InitEvents() { NOT_BUILT(); }

DESCRIBE(UiItemRefLuaAssist, UiLuaAssist) {}

void UiItemRefLuaAssist::InitEvents() { NOT_BUILT(); }

DESCRIBE(UiCustomButtonLuaAssist, UiLuaAssist) {
  HANDLERS(OnClick, OnDoubleClick);
  FUNCTIONS(InitTargetUi);
}

void UiCustomButtonLuaAssist::InitTargetUi(const Type& /*type*/) { NOT_BUILT(); }

void UiCustomButtonLuaAssist::InitEvents() { NOT_BUILT(); }

void UiCustomButtonLuaAssist::OnClick() { NOT_BUILT(); }

void UiCustomButtonLuaAssist::OnDoubleClick() { NOT_BUILT(); }

}  // namespace QuvLua
