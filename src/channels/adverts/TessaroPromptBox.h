// Shows what an advertisement or a video pays, before the player agrees to it.
#pragma once

#include "engine/object/Component.h"

class Label;
class UICenterGrid;
namespace MobAd {
struct MobAdData;
}

namespace Tessaro {

class TessaroPromptBox : public Component {
 public:
  struct ResRef {
    std::string resName;  // as the offers name it
    Ref<Label> txtNum;    // shown and hidden with its parent
    DESCRIBED(ResRef)
  };

  Ref<UICenterGrid> mGrid;
  Ref<Label> txtMsg;
  std::vector<ResRef> uiAwards;

  // A copy beside the other prompts of the game.
  static TessaroPromptBox* New(const Ref<TessaroPromptBox>& original);

  void Open(const std::shared_ptr<MobAd::MobAdData>& offer,
            const Delegate<void(bool ok)>& callback);
  void Close();
  void OnConfirmClick();
  void OnCancelClick();

 private:
  Delegate<void(bool ok)> mDlg;
  DESCRIBED(TessaroPromptBox)
};

}  // namespace Tessaro
