/*
 * Sends a camera's view into a picture of the display's size, taken once at the start, and shows
 * it through a texture image whose alpha can fade it. A second component sets a camera's
 * background by site, white for three of them and black for the others.
 */
#include "unmade/ui/display/PLIXCameraAlphaBlend.h"

#include "boot/start/ServerConfig.h"
#include "engine/camera/Camera.h"
#include "engine/draw/Display.h"
#include "engine/draw/PictureTarget.h"
#include "engine/object/Node.h"
#include "engine/widgets/Image.h"

DESCRIBE(PLIXCameraAlphaBlend, Component) { PARTS(m_GUITexture); }

void PLIXCameraAlphaBlend::Alpha(float alpha) {
  // Alpha is halved, so 1 becomes 0.5, the same value as the colour channels.
  m_GUITexture->color = {0.5f, 0.5f, 0.5f, alpha * 0.5f};
}

void PLIXCameraAlphaBlend::onStart() {
  const Vec2 size = Display::size();
  mRenderTexture = PictureTarget::create(node().name, int(size.x), int(size.y));
  mCamera = get<Camera>();
  if (!mCamera || !m_GUITexture) return;
  mCamera->enabled(true);
  mCamera->target = mRenderTexture;
  m_GUITexture->texture = mRenderTexture->picture;
  m_GUITexture->enabled(true);
}

void PLIXCameraAlphaBlend::onDestroy() {
  // The camera lets go of the picture before this component drops its own reference.
  if (mCamera) mCamera->target = nullptr;
  mRenderTexture = nullptr;
}

void UICameraColorHelper::ReinitBackgroundColor() {
  using Site = PlatformConfig::SITE_ID;
  const Site site = ServerConfig::SiteID();
  const bool white = site == Site::CITY_UNION || site == Site::PPS || site == Site::EGAME;
  if (Camera* const camera = get<Camera>())
    camera->background = white ? Color(1, 1, 1) : Color(0, 0, 0);
}

void UICameraColorHelper::onWake() { ReinitBackgroundColor(); }

DESCRIBE(UICameraColorHelper, Component) {}
