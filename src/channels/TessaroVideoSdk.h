// The SDK that plays videos for a reward. It answers by calling functions of this component; while
// a video plays, the music is silent.
#pragma once

#include "engine/object/Component.h"

namespace Tessaro {

class TessaroVideoSdk : public Component {
 public:
  std::string appKey, appUid;  // of the build, until the backend sends others
  std::string appChannel = "ios";
  Event<> evtOnVideoShowSuccess;

  static TessaroVideoSdk* Instance();  // made when it is missing

  void Init() { sInitSdk = true; }
  void ShowVideoList() {}
  void ShowVideoPop() { SetMute(); }
  void SetMute();
  void ResumeSound();

  void videoShowSuccess();
  void videoShowFail();
  void videoListWillShow();
  void videoListWillClosed();
  void videoListShowFail();

 private:
  bool sInitSdk = false;
  DESCRIBED(TessaroVideoSdk)
};

}  // namespace Tessaro
