/*
 * Describes the controller of the video buttons and defines its handlers. A click, the answer to
 * the prompt and the end of a video arrive as separate calls, so the chosen offer must outlast the
 * first.
 */
#include "channels/UITessaroController.h"

namespace Tessaro {

DESCRIBE(UITessaroController, Component) {
  PARTS(pfbPromptBox, btnTessaros);
  HANDLERS(OnAdClick);
}

void UITessaroController::OnAdClick(Node* /*button*/) { NOT_BUILT(); }

void UITessaroController::HideAllButtons() { NOT_BUILT(); }

void UITessaroController::onWake() { NOT_BUILT(); }

void UITessaroController::onStart() { NOT_BUILT(); }

void UITessaroController::onFrame() { NOT_BUILT(); }

void UITessaroController::onDestroy() { NOT_BUILT(); }

void UITessaroController::OnDataChanged(const std::shared_ptr<TessaroData>& /*data*/) {
  NOT_BUILT();
}

void UITessaroController::OnVideoShowSuccess() { NOT_BUILT(); }

void UITessaroController::OnPromptConfirm(bool /*ok*/) { NOT_BUILT(); }

}  // namespace Tessaro
