/*
 * Turns mouse or touch input into calls on the active scene manager, and moves and zooms the view.
 * In each frame onFrame adapts the zoom limit to the window, feeds the pointers through
 * ProcessPointer to Press, Hold, Drag and Release, and then lets the view glide. A drag that the
 * manager does not take pans the view or, with two pointers, zooms it. The pointers share mHit,
 * the result of the last successful Cast. SetGameMode chooses the manager, and until it has done
 * so pointers are ignored.
 */
#include "game/scenes/QELCamera.h"

#include "base/scene/BuildSceneManager.h"
#include "base_ui/layout_editor/CustomMapSceneManager.h"
#include "battle_session/scenes/BattleSceneManager.h"
#include "battle_session/scenes/PVPSceneManager.h"
#include "battle_session/scenes/ReplaySceneManager.h"
#include "core/logs/ZVGdb.h"
#include "engine/camera/Camera.h"
#include "engine/camera/CameraShake.h"
#include "engine/camera/Layers.h"
#include "engine/device/App.h"
#include "engine/draw/Sprite2D.h"
#include "engine/input/Input.h"
#include "engine/object/Scene.h"
#include "engine/time/Clock.h"
#include "engine/widgets/UiCamera.h"
#include "game/QELUtility.h"
#include "game/effects_and_sound/QuvMusicManager.h"
#include "game/player/Opponent.h"
#include "game/scenes/FriendSceneManager.h"
#include "game/scenes/GameMode.h"
#include "game/scenes/WonderSceneManager.h"
#include "pet_modes/battle/PetDungeonScenemanager.h"
#include "pet_modes/battle/PetPvpScenemanager.h"
#include "pet_modes/battle/PetReplayScenemanager.h"
#include "ui/dialogs/CloudFadeUI.h"

DESCRIBE(MouseOrTouch) {
  FIELDS(inputPos, pressPos, lastDragPos, deltaPos, current, pressElapseTime, dragStarted,
         dragIngoreOthers, needReset, index);
}

DESCRIBE(QELCamera, Component) {
  PARTS(reverseWheel, eventReceiverMask, momentumAmount, mouseDragThreshold, touchDragThreshold,
        worldBottomLeft, worldTopRight, seaStart, seaEnd, useDrag, useZoom, mCam, gameCams);
  HANDLERS(ConstrainToBounds);
}

namespace {

Static<Vec3> back_;

// Moves a glide on by a frame, in steps of a millisecond. Gives the way.
Vec3 damp(Vec3& momentum, float strength, float seconds) {
  Vec3 way;
  for (int n = num::round(std::min(seconds, 1.0f) * 1000); n > 0; --n) {
    way += momentum * 0.06f;
    momentum *= 1 - strength * 0.001f;
  }
  return way;
}

// How far a stretch of the view must move to lie in the area, along one axis. What is longer than
// the area is centred on it.
float offset(float low, float high, float areaLow, float areaHigh) {
  const float excess = std::max((high - low) - (areaHigh - areaLow), 0.0f);
  areaLow -= excess;
  areaHigh += excess;
  return std::max(areaLow - low, 0.0f) - std::max(high - areaHigh, 0.0f);
}

Quat yaw(float degrees) { return Quat::euler({0, degrees, 0}); }

}  // namespace

// Null, with a warning, as long as no camera has run onWake; callers have to check.
Ref<QELCamera> QELCamera::instance() {
  if (!*live<QELCamera>) ZVTools::ZVGdb::W("No QELCamera in the scene!");
  return *live<QELCamera>;
}

Vec3 QELCamera::s_VectorBack() { return *back_; }

bool QELCamera::IsPlayerScene() const {
  return dynamic_cast<BuildSceneManager*>(mSceneManager.get()) ||
         dynamic_cast<CustomMapSceneManager*>(mSceneManager.get());
}

void QELCamera::onWake() {
  *live<QELCamera> = this;
  const Platform platform = App::info().platform;
  // Just one of the two is on, so a finger is not handled a second time as a mouse.
  useTouch = platform == Platform::Android || platform == Platform::IOS;
  useMouse = !useTouch;
  for (CameraShake* shake : node().allBelow<CameraShake>(true)) mShakeArr.emplace_back(shake);
  *back_ = -node().forward();
}

void QELCamera::onStart() {
  // Sets the size directly rather than through Zoom, whose upper limit mSizeMax is still 0 until
  // the first FollowWindow.
  Reset(1);
  Input::overWidget(false);
  mRayDist = mCam->farPlane - mCam->nearPlane;
  // OnGround needs this direction, so it must be set before ConstrainToBounds below.
  mForward = yaw(node().angles().y) * Vec3::forward();
  const Node* managers = Scene::find("SceneManager");
  mBuildSceneManager = managers->get<BuildSceneManager>();
  mBattleSceneManager = managers->get<BattleSceneManager>();
  mFriendSceneManager = managers->get<FriendSceneManager>();
  mReplaySceneManager = managers->get<ReplaySceneManager>();
  mPVPSceneManager = managers->get<PVPSceneManager>();
  mCustomMapSceneMgr = managers->get<CustomMapSceneManager>();
  mWonderSceneMgr = managers->get<WonderSceneManager>();
  mPetSceneMgr = managers->get<QelPet::PetDungeonScenemanager>();
  ConstrainToBounds();
}

// A wide window shows the whole city from nearer than a high one.
void QELCamera::FollowWindow() {
  // exchange gives the old aspect and stores the new one. mAspect starts at 0, so the first frame
  // gets past this and sets the limit.
  if (std::exchange(mAspect, mCam->aspect()) == mCam->aspect()) return;
  // Keeps the greatest visible width the same: 23.2 at 4:3 becomes 17.4 at 16:9. Zoom(0) then
  // brings the present size within the new limit.
  mSizeMax = REF_SIZE_MAX * REF_ASPECT / mAspect;
  Zoom(0);
}

void QELCamera::onFrame() {
  FollowWindow();
  if (!mEnableInput) {
    DropPresses();
  } else {
    if (useMouse) ProcessMouse();
    if (useTouch) ProcessTouches();
  }
  // Runs with the input disabled too, so a glide under way still comes to its end.
  Glide();
}

void QELCamera::Glide() {
  const float seconds = Clock::frameTime();
  // While something is held the momentum fades faster and its way is thrown away. So a finger that
  // rests before it lifts leaves hardly any glide, while a quick flick keeps most of it.
  if (touchCount() > 0 || mMomentum.length() <= 0.01f) {
    damp(mMomentum, 20, seconds);
    return;
  }
  MoveCamera(damp(mMomentum, 9, seconds));
  ConstrainToBounds();
}

void QELCamera::ProcessMouse() {
  const double now = Clock::realNow();
  if (const float wheel = Input::wheel(); wheel != 0) {
    Zoom(wheel * (reverseWheel ? -1.0f : 1.0f) * SCROLL_SPEED);
    mLastZoomTime = now;
  }
  // The spring back waits until the wheel has been still for a tenth of a second, or it would work
  // against the scrolling.
  if (now - mLastZoomTime > 0.1f) LateZoom();
  // A release is let through even over a widget if the press began on the scene. Otherwise current
  // would stay set and the mouse would seem to hold its object.
  const bool ends = Input::released() && mMouse->current;
  if (Input::overWidget() && !ends) return;
  mMouse->inputPos = Input::pointer();
  ProcessPointer(*mMouse, Input::pressed(), Input::held(), Input::released());
}

void QELCamera::ProcessTouches() {
  int index = 0;
  bool down = false;
  for (const Touch& touch : Input::touches()) {
    // This shared pointer keeps the object alive when RemoveTouch takes it out of mTouches below.
    const auto pointer = GetTouch(touch.finger);
    pointer->inputPos = touch.position;
    pointer->deltaPos = touch.movement;
    pointer->index = index++;
    const bool ends = touch.ends(), begins = touch.phase == TouchPhase::Began;
    if (!Input::overWidget() || (ends && pointer->current)) {
      ProcessPointer(*pointer, begins, !ends && !begins, ends);
    }
    down = down || !ends;
    if (!ends) continue;
    RemoveTouch(touch.finger);
    // The fingers that stay begin their drag anew at their present place. Pinching does not renew
    // lastDragPos, so the view would jump when one of two fingers lifts.
    for (auto& [finger, other] : mTouches) other->needReset = true;
  }
  if (!down) LateZoom();
}

// Once a manager has taken a drag, other pointers are ignored until that one is released. Every
// step casts again, since mHit belongs to whichever pointer was cast last.
void QELCamera::ProcessPointer(MouseOrTouch& pointer, bool pressed, bool pressing, bool unpressed) {
  if ((mIgnoreOtherWhenDrag && !pointer.dragIngoreOthers) || !mSceneManager) return;
  if (pressed && Cast(pointer)) Press(pointer);
  if (pointer.needReset && Cast(pointer)) {
    // Counts as a drag at once, without the threshold, so letting this finger go later is no
    // press.
    pointer.dragStarted = true;
    pointer.lastDragPos = mHit.point;
    pointer.needReset = false;
  }
  if (pressing && Cast(pointer)) pointer.dragStarted ? Drag(pointer) : Hold(pointer);
  if (unpressed) Release(pointer);
}

// What can be pressed lies flat on the ground, as large as its picture: where several do, the one
// that is seen there counts.
bool QELCamera::Cast(const MouseOrTouch& pointer) {
  const Vec2 screen = pointer.inputPos.xy();
  std::vector<RayHit> hits = castRayThrough(mCam->ray(screen), mRayDist, eventReceiverMask);
  // A miss leaves mHit as it was, so after false it may still hold the hit of another pointer.
  if (hits.empty()) return false;
  mHit = hits.front();
  constexpr float sameHeight = 0.01f;
  // Keeps the hits that lie as near as the first, within 0.01. Only among these do the pictures
  // decide.
  std::erase_if(hits,
                [this](const auto& hit) { return hit.distance > mHit.distance + sameHeight; });
  if (hits.size() == 1) return true;
  std::optional<float> nearest;
  for (const RayHit& hit : hits) {
    for (const Sprite2D* const part : hit.node()->parent()->allBelow<Sprite2D>()) {
      const float distance = part->distance(*mCam);
      // Of the pictures that cover the point, the one nearest to the camera wins. If none covers
      // it, the first hit stands.
      if ((nearest && distance >= *nearest) || !part->covers(*mCam, screen)) continue;
      nearest = distance;
      mHit = hit;
    }
  }
  return true;
}

void QELCamera::Press(MouseOrTouch& pointer) {
  // The collider sits on a child node; its parent is the object that the managers get.
  pointer.current = mHit.node()->parent();
  pointer.pressPos = mHit.point;
  pointer.pressElapseTime = 0;
  pointer.dragStarted = false;
  mSceneManager->UpdateButtonDownPos(pointer.pressPos);
}

// Nobody is put down where clouds still hide the battlefield.
bool QELCamera::IsBattleUnseen() const {
  const Ref<CloudFadeUI> clouds = CloudFadeUI::instance();
  return ActiveScene<HighLimitSceneManger>() && clouds && clouds->IsPlaying();
}

void QELCamera::Hold(MouseOrTouch& pointer) {
  const float threshold = &pointer == mMouse.get() ? mouseDragThreshold : touchDragThreshold;
  if (Vec3::distance(pointer.pressPos, mHit.point) > threshold) {
    pointer.dragStarted = true;
    // The drag starts from here and not from pressPos, so the view does not jump by the threshold.
    pointer.lastDragPos = mHit.point;
    return;
  }
  pointer.pressElapseTime += Clock::frameTime();
  // After 0.6 seconds this goes out in every further frame in which the pointer stays within the
  // threshold, not just once.
  if (pointer.pressElapseTime > HOLD_TO_PRESS_TIME && !IsBattleUnseen()) {
    mSceneManager->OnContinuePress(pointer.current, mHit.point);
  }
}

void QELCamera::Drag(MouseOrTouch& pointer) {
  // The manager is asked first. If it takes the drag, for example to move a building, the view
  // stands still and the other pointers are shut out.
  if (mSceneManager->OnDrag(pointer.current, mHit.point)) {
    pointer.dragIngoreOthers = mIgnoreOtherWhenDrag = true;
    return;
  }
  if (touchCount() >= 2) {
    Pinch(pointer);
    return;
  }
  // The pan brings the ground point first gripped back below the pointer: gripped at x = 10 and
  // now over 12, the view moves by -2. That is why lastDragPos is not renewed after a step.
  Vec3 way = pointer.lastDragPos - mHit.point;
  way.y = 0;
  MoveCamera(way);
  ConstrainToBounds();
  // Each step adds 0.35 * 0.67, about 0.23 of its way, at the default momentumAmount: a way of 2
  // adds about 0.47.
  mMomentum = Vec3::lerp(mMomentum, mMomentum + way * (momentumAmount * 0.01f), 0.67f);
}

// A press that began on the scene always ends there, also over a widget or beside the ground: then
// its last place counts.
void QELCamera::Release(MouseOrTouch& pointer) {
  const bool hit = Cast(pointer);
  // Cleared here, so touchCount no longer counts this pointer and Glide can start in the same
  // frame.
  const Ref<Node> object = std::exchange(pointer.current, nullptr);
  if (std::exchange(pointer.dragIngoreOthers, false)) mIgnoreOtherWhenDrag = false;
  // A drag ends with OnRelease and an unmoved press with OnPress; the manager does not get both
  // for one pointer.
  if (std::exchange(pointer.dragStarted, false)) {
    mSceneManager->OnRelease();
  } else if (object && !Input::overWidget()) {
    if (IsBattleUnseen()) return UiCamera::unheard()("clouds still hide the battlefield");
    // Who has held a building has selected it: letting go is no second press.
    if (pointer.pressElapseTime > HOLD_TO_PRESS_TIME && mSceneManager->Selected() == object) return;
    mSceneManager->OnPress(object, hit ? mHit.point : pointer.pressPos);
  }
}

// Whatever is being dragged is put down when the input is taken away.
void QELCamera::DropPresses() {
  const auto drop = [this](MouseOrTouch& pointer) {
    if (!pointer.current) return;
    pointer.current = nullptr;
    pointer.dragIngoreOthers = false;
    if (std::exchange(pointer.dragStarted, false) && mSceneManager) mSceneManager->OnRelease();
  };
  mIgnoreOtherWhenDrag = false;
  drop(*mMouse);
  for (auto& [finger, pointer] : mTouches) drop(*pointer);
  mTouches.clear();
}

// Called once for each finger. Index 0 just stores its place, and index 1, which comes later in
// the same frame, does the zoom; further fingers have no effect.
void QELCamera::Pinch(const MouseOrTouch& pointer) {
  if (pointer.index == 0) {
    mZoomStartPos = pointer.inputPos;
    mPreZoomStartPos = pointer.deltaPos;
  } else if (pointer.index == 1) {
    mZoomEndPos = pointer.inputPos;
    mPreZoomEndPos = pointer.deltaPos;
    const float spread = Vec3::distance(mZoomStartPos, mZoomEndPos);
    const float before =
        Vec3::distance(mZoomStartPos - mPreZoomStartPos, mZoomEndPos - mPreZoomEndPos);
    // Spreading the fingers from 300 to 400 pixels gives (300 - 400) / 200 * 12 = -6: a smaller
    // size, so the view comes nearer.
    Zoom((before - spread) / 200 * SCROLL_SPEED);
  }
}

// Sets no limits of its own. The other game cameras must keep the same size, or their pictures
// would not match this one.
void QELCamera::SetSize(float size) {
  mCam->size = size;
  for (const Ref<Camera>& camera : gameCams) camera->size = size;
}

void QELCamera::Zoom(float step) {
  if (!useZoom) return;
  SetSize(num::clamp(mCam->size + step, SIZE_MIN, mSizeMax));
  // A larger view may reach beyond the map although its centre has not moved.
  ConstrainToBounds();
}

void QELCamera::LateZoom() {
  if (mCam->size >= SIZE_MOREMIN) return;
  // Covers a part of the remaining way in each frame: at 60 frames a second about 1/30, so size 4
  // becomes 4.04. The return slows down as it nears 5.2.
  SetSize(num::lerp(mCam->size, SIZE_MOREMIN, ZOOM_RECOVER_SPEED * Clock::frameTime()));
  ConstrainToBounds();
}

void QELCamera::MoveCamera(Vec3 delta) {
  // useDrag stops more than panning: the glide, MoveToBuilding and the correction in
  // ConstrainToBounds move the view through here as well.
  if (useDrag) node().position(node().position() + delta);
}

Vec3 QELCamera::OnGround(Vec2 screen) const {
  const Vec3 point = mCam->toWorld(screen);
  // At 45 degrees a point at height 30 meets the ground 30 further forward. Turning back by the
  // yaw then lines the view up with the axes, so two corners describe it.
  return yaw(-node().angles().y) * (Vec3(point.x, 0, point.z) + mForward * point.y);
}

void QELCamera::ConstrainToBounds() {
  const Rect view = mCam->pixels();
  const Vec3 low = OnGround({view.x, view.y}), high = OnGround({view.right(), view.top()});
  if (playSeaMusic) {
    const Vec3 start = seaStart->position(), end = seaEnd->position();
    // The sign tells on which side of the line from seaStart to seaEnd the lower left corner lies.
    // With the line from (0, 0) to (10, 0) and the corner at (5, -2) it is -20, so true is passed.
    // A corner on the line counts as sea too.
    playSeaMusic((end.x - start.x) * (low.z - start.z) - (low.x - start.x) * (end.z - start.z) <=
                 0);
  }
  const Vec3 areaLow = worldBottomLeft->position(), areaHigh = worldTopRight->position();
  // The markers' positions are compared as they stand with the turned corners. The way is found in
  // that turned frame and must be turned back before the camera moves.
  const Vec3 way(offset(low.x, high.x, areaLow.x, areaHigh.x), 0,
                 offset(low.z, high.z, areaLow.z, areaHigh.z));
  if (way.length() > 0) MoveCamera(yaw(node().angles().y) * way);
}

template <class T>
T* QELCamera::PetManagerOnDemand() {
  // The manager is made at its first use and found again later. It borrows its ship, root and boss
  // camera from mPetSceneMgr, which must exist by then.
  if (T* present = get<T>()) return present;
  T* made = add<T>();
  made->vipShip = mPetSceneMgr->vipShip;
  made->root = mPetSceneMgr->root;
  made->mBossCamera = mPetSceneMgr->mBossCamera;
  return made;
}

SceneManager* QELCamera::ManagerOf(GameMode mode) {
  switch (mode) {
    case MODE_Build:
      return mBuildSceneManager;
    case MODE_Battle:
    case Mode_Challenge:
      return mBattleSceneManager;
    case MODE_PVP_Battle:
      return mPVPSceneManager;
    case MODE_Friend:
      return mFriendSceneManager;
    case MODE_Replay:
      return mReplaySceneManager;
    case Mode_CustomMap:
      return mCustomMapSceneMgr;
    case Mode_Wonder:
      return mWonderSceneMgr;
    case Mode_PetDungeon:
      return mPetSceneMgr;
    case Mode_PetPvp:
      return PetManagerOnDemand<QelPet::PetPvpScenemanager>();
    case Mode_PetReplay:
      return PetManagerOnDemand<QelPet::PetReplayScenemanager>();
  }
  return nullptr;
}

void QELCamera::SetGameMode(GameMode mode) {
  // The first entry into the city just sets the manager and starts the music, without Exit or
  // Enter.
  if (mode == MODE_Build && !mSceneManager) {
    mSceneManager = mBuildSceneManager;
    QuvMusicManager::instance()->PlayBGM(BGM_BUILD);
    return;
  }
  // The old manager leaves before the new one is looked up. For a mode without a manager the
  // former one is therefore entered again below.
  if (mSceneManager) mSceneManager->Exit();
  forgetOpponent();
  if (SceneManager* next = ManagerOf(mode)) {
    mSceneManager = next;
    // These two modes leave the music that is playing as it is.
    if (mode != Mode_CustomMap && mode != Mode_Wonder) {
      QuvMusicManager::instance()->PlayBGM(isInCity(mode) ? BGM_BUILD : BGM_WAR);
    }
  } else {
    ZVTools::ZVGdb::E("Error in SetGameMode!!!");
    Log::error("There is no scene manager for the mode {}: the former goes on", enumText(mode));
  }
  mSceneManager->Enter();
}

// A larger scale shows more: 2 gives size 16. Neither the zoom limits nor the bounds are applied
// here.
void QELCamera::Reset(float scale) {
  SetSize(DEFAULT_SIZE * scale);
  node().position({20, 30, -20});
}

MapPos QELCamera::GetCenter() {
  RayHit hit;
  const Vec2 middle = Input::screenSize() * 0.5f;
  // Where the ray meets nothing, the result is a default cell, which callers cannot tell from a
  // real one.
  if (!castRay(mCam->ray(middle), mRayDist, eventReceiverMask, hit)) return {};
  return QELUtility::WorldPosToMapPos(hit.point, OT_Building);
}

void QELCamera::MoveToBuilding(const MapPos& cell) {
  const auto onGround = [this](Vec2 screen) {
    const Ray ray = mCam->ray(screen);
    float along = 0;
    Plane().hit(ray, along);
    return ray.origin + ray.direction * along;
  };
  const Vec3 place = mCam->toScreen(QELUtility::MapPosToWorldPos(cell, OT_Building));
  // Both points are taken to the ground plane along the view, so their difference is the way that
  // brings the cell to the middle. Near the edge of the map ConstrainToBounds cuts it short.
  Vec3 way = onGround(place.xy()) - onGround(Input::screenSize() * 0.5f);
  way.y = 0;
  MoveCamera(way);
  ConstrainToBounds();
}

void QELCamera::Shake(int times) {
  for (const Ref<CameraShake>& one : mShakeArr) {
    // A shake still running is left to finish and is not started anew.
    if (!one->shaking()) one->run(one->shake(times));
  }
}

float QELCamera::GetOrthographicSizeRatio() const { return DEFAULT_SIZE / mCam->size; }

void QELCamera::SetPetEffectCamera(bool show) {
  SetCullingMaskCamera(Layers::number(cPetEftLayerName), show);
}

// Switches the whole node of a camera that shows the layer and leaves its mask alone. Whatever
// else that camera draws goes and comes with it.
void QELCamera::SetCullingMaskCamera(int layer, bool show) {
  for (const Ref<Camera>& camera : gameCams) {
    if (camera->shows(layer)) camera->node().active(show);
  }
}

// Gives the same object for a finger until RemoveTouch, which is how a press lasts over several
// frames.
std::shared_ptr<MouseOrTouch> QELCamera::GetTouch(int finger) {
  auto& pointer = mTouches[finger];
  if (!pointer) pointer = std::make_shared<MouseOrTouch>();
  return pointer;
}

void QELCamera::RemoveTouch(int finger) { mTouches.remove(finger); }

int QELCamera::touchCount() const {
  // A pointer that went down over a widget has no current and does not count, so it neither stops
  // a glide nor makes a pinch.
  int count = mMouse->current ? 1 : 0;
  for (const auto& [finger, pointer] : mTouches) count += pointer->current ? 1 : 0;
  return count;
}
