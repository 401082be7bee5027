// The camera of the game scene. It holds the scene managers and switches them with the game mode,
// turns mouse and fingers into presses and drags for the active one, and pans, glides and zooms
// inside the bounds of the map.
#pragma once

#include "engine/camera/Collider.h"
#include "engine/object/Component.h"

class BattleSceneManager;
class BuildSceneManager;
class Camera;
class CameraShake;
class CustomMapSceneManager;
class FriendSceneManager;
class Node;
class PVPSceneManager;
class ReplaySceneManager;
class SceneManager;
class WonderSceneManager;
enum GameMode : int;
struct MapPos;
namespace QelPet {
class PetDungeonScenemanager;
}

// One for the mouse and for each finger.
struct MouseOrTouch {
  Vec3 inputPos;      // on the screen
  Vec3 pressPos;      // on the ground, where it was pressed
  Vec3 lastDragPos;   // on the ground; stays below the pointer while the view is panned
  Vec3 deltaPos;      // on the screen, since the last frame
  Ref<Node> current;  // what was pressed, until it is let go
  float pressElapseTime = 0;
  bool dragStarted = false;
  bool dragIngoreOthers = false;  // it alone is heard
  bool needReset = false;         // the drag begins anew: another finger was lifted
  int index = 0;                  // among the touches of this frame
  DESCRIBED(MouseOrTouch)
};

class QELCamera : public Component {
 public:
  static constexpr float DEFAULT_SIZE = 8;                   // at zoom 1
  static constexpr float SIZE_MIN = 4, SIZE_MOREMIN = 5.2f;  // below the second it springs back
  static constexpr float REF_SIZE_MAX = 23.2f, REF_ASPECT = 1.333333f;
  static constexpr float SCROLL_SPEED = 12;
  static constexpr float ZOOM_RECOVER_SPEED = 2;
  static constexpr float HOLD_TO_PRESS_TIME = 0.6f;
  static constexpr const char* cPetEftLayerName = "PetEffect";

  bool reverseWheel = true;
  unsigned eventReceiverMask = ~0u;  // layers that can be pressed
  float momentumAmount = 35;         // percent of each step that goes on as a glide
  float mouseDragThreshold = 4, touchDragThreshold = 40;  // on the ground
  Ref<Node> worldBottomLeft, worldTopRight;
  Ref<Node> seaStart, seaEnd;  // the coast
  bool useDrag = true, useZoom = true;
  Ref<Camera> mCam;
  std::vector<Ref<Camera>> gameCams;  // zoom with it
  Delegate<void(bool atSea)> playSeaMusic;

  static Ref<QELCamera> instance();
  static Vec3 s_VectorBack();  // towards the viewer

  Ref<SceneManager> activeSceneManager() const { return mSceneManager; }
  // The scene on the screen if it is of that kind, whose header the caller includes; else none.
  template <class T = SceneManager>
  static Ref<T> ActiveScene() {
    const Ref<QELCamera> camera = instance();
    if constexpr (std::is_same_v<T, SceneManager>) {
      return camera ? camera->mSceneManager : nullptr;
    } else {
      return camera ? fastCast<T>(camera->mSceneManager.get()) : nullptr;
    }
  }
  Ref<BuildSceneManager> buildSceneManager() const { return mBuildSceneManager; }
  Ref<Camera> camera() const { return mCam; }
  bool enableInput() const { return mEnableInput; }
  void enableInput(bool enable) { mEnableInput = enable; }
  bool IsPlayerScene() const;
  bool IsBattleUnseen() const;  // behind clouds

  void SetGameMode(GameMode mode);
  void Reset(float scale);
  MapPos GetCenter();  // building cell in the middle of the screen
  void MoveToBuilding(const MapPos& cell);
  void Shake(int times);
  float GetOrthographicSizeRatio() const;  // widgets above objects grow with it
  void SetPetEffectCamera(bool show);
  void SetCullingMaskCamera(int layer, bool show);

  std::shared_ptr<MouseOrTouch> GetTouch(int finger);
  void RemoveTouch(int finger);
  int touchCount() const;  // of those that hold something

  void onWake() override;
  void onStart() override;
  void onFrame() override;

 private:
  void ProcessMouse();
  void ProcessTouches();
  void ProcessPointer(MouseOrTouch& pointer, bool pressed, bool pressing, bool unpressed);
  void Press(MouseOrTouch& pointer);
  void Hold(MouseOrTouch& pointer);
  void Drag(MouseOrTouch& pointer);
  void Release(MouseOrTouch& pointer);
  void DropPresses();
  bool Cast(const MouseOrTouch& pointer);  // to mHit
  void Pinch(const MouseOrTouch& pointer);
  void Glide();
  void SetSize(float size);
  Vec3 OnGround(Vec2 screen) const;  // turned with the view
  SceneManager* ManagerOf(GameMode mode);
  template <class T>
  T* PetManagerOnDemand();
  void Zoom(float step);
  void FollowWindow();
  void LateZoom();
  void MoveCamera(Vec3 delta);
  void ConstrainToBounds();

  bool useMouse = true, useTouch = true;
  Ref<BuildSceneManager> mBuildSceneManager;
  Ref<BattleSceneManager> mBattleSceneManager;
  Ref<FriendSceneManager> mFriendSceneManager;
  Ref<ReplaySceneManager> mReplaySceneManager;
  Ref<PVPSceneManager> mPVPSceneManager;
  Ref<CustomMapSceneManager> mCustomMapSceneMgr;
  Ref<WonderSceneManager> mWonderSceneMgr;
  Ref<QelPet::PetDungeonScenemanager> mPetSceneMgr;
  Ref<SceneManager> mSceneManager;
  RayHit mHit;
  Vec3 mMomentum;
  Vec3 mForward;  // of the view, on the ground; it looks down at 45 degrees
  float mRayDist = 0;
  bool mEnableInput = true;
  double mLastZoomTime = 0;
  float mSizeMax = 0, mAspect = 0;
  std::vector<Ref<CameraShake>> mShakeArr;
  std::shared_ptr<MouseOrTouch> mMouse = std::make_shared<MouseOrTouch>();
  Dictionary<int, std::shared_ptr<MouseOrTouch>> mTouches;            // by finger
  Vec3 mZoomStartPos, mZoomEndPos, mPreZoomStartPos, mPreZoomEndPos;  // of the two pinching fingers
  bool mIgnoreOtherWhenDrag = false;
  DESCRIBED(QELCamera)
};
