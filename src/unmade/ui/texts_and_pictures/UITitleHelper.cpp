/*
 * At start, shows or hides the title depending on the site, and on three sites also sets the
 * node's place and scale if isNativeSize is on.
 */
#include "unmade/ui/texts_and_pictures/UITitleHelper.h"

#include "boot/start/ServerConfig.h"
#include "engine/object/Node.h"
#include "engine/time/Routine.h"

DESCRIBE(UITitleHelper, Component) { PARTS(goTitle, isNativeSize, texturePos, textureSize); }

void UITitleHelper::onStart() {
  using Site = PlatformConfig::SITE_ID;
  const Site site = ServerConfig::SiteID();
  if (!goTitle) goTitle = &node();
  const bool own = site == Site::VK_GAME || site == Site::OK_GAME || site == Site::MA_GAME;
  if (own && isNativeSize) run(Place());
  // This also switches on a title that was inactive, when the site is none of these three.
  goTitle->active(site != Site::CITY_UNION && site != Site::PPS && site != Site::EGAME);
}

// Once more when the picture has been loaded, which takes its own size.
Routine UITitleHelper::Place() {
  for (const bool again : {false, true}) {
    if (again) co_await seconds(0.5f);
    node().localPosition(texturePos);
    node().localScale(textureSize);
  }
}
