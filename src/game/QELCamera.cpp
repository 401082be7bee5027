/*
 * Describes the game camera and the record of one mouse or touch contact, and finds the camera of
 * the current scene. Touch records are looked up and removed by finger number.
 */
#include "game/QELCamera.h"

#include "engine/object/Scene.h"
#include "game/MapPos.h"

DESCRIBE(MouseOrTouch) {
  FIELDS(inputPos, pressPos, lastDragPos, deltaPos, current, pressElapseTime, dragStarted,
         dragIngoreOthers, needReset, index);
}

DESCRIBE(QELCamera, Component) {
  // Mouse and touch have separate drag thresholds, so tuning one leaves the other alone.
  PARTS(reverseWheel, eventReceiverMask, momentumAmount, mouseDragThreshold, touchDragThreshold,
        worldBottomLeft, worldTopRight, seaStart, seaEnd, useDrag, useZoom, mCam, gameCams);
}

// Asks the scene on each call and keeps no pointer of its own, so there is none here to go stale.
// With several cameras, the scene's first one is used.
Ref<QELCamera> QELCamera::instance() {
  return Scene::first<QELCamera>();
}

Vec3 QELCamera::s_VectorBack() { NOT_BUILT(); }

bool QELCamera::IsPlayerScene() const { NOT_BUILT(); }

void QELCamera::SetGameMode(GameMode /*mode*/) { NOT_BUILT(); }

void QELCamera::Reset(float /*scale*/) { NOT_BUILT(); }

MapPos QELCamera::GetCenter() { NOT_BUILT(); }

void QELCamera::MoveToBuilding(const MapPos& /*cell*/) { NOT_BUILT(); }

void QELCamera::Shake(int /*times*/) { NOT_BUILT(); }

float QELCamera::GetOrthographicSizeRatio() const { NOT_BUILT(); }

void QELCamera::SetPetEffectCamera(bool /*show*/) { NOT_BUILT(); }

void QELCamera::SetCullingMaskCamera(int /*layer*/, bool /*show*/) { NOT_BUILT(); }

// A caller that keeps this shared pointer keeps the record alive, even once the finger's entry is
// removed.
std::shared_ptr<MouseOrTouch> QELCamera::GetTouch(int /*finger*/) { NOT_BUILT(); }

void QELCamera::RemoveTouch(int /*finger*/) { NOT_BUILT(); }

int QELCamera::touchCount() const { NOT_BUILT(); }

void QELCamera::onWake() { NOT_BUILT(); }

void QELCamera::onStart() { NOT_BUILT(); }

void QELCamera::onFrame() { NOT_BUILT(); }

void QELCamera::Zoom(float /*step*/) { NOT_BUILT(); }

void QELCamera::LateZoom() { NOT_BUILT(); }

void QELCamera::MoveCamera(Vec3 /*delta*/) { NOT_BUILT(); }

void QELCamera::ConstrainToBounds() { NOT_BUILT(); }
