#include "ui/windows/UISplashAndTitle.h"

#include "boot/start/ServerConfig.h"
#include "engine/object/Node.h"
#include "engine/store/Resources.h"
#include "engine/widgets/Label.h"
#include "net/requests/AssetsHelper.h"
#include "scripting/QelCsProxy.h"
#include "ui/windows/PrefabAssets.h"

namespace QuvUI {

DESCRIBE(UISplashAndTitle, Component) { PARTS(goTitle, goCopyrights, txtVersion); }

void UISplashAndTitle::Open() {
  if (*live<UISplashAndTitle>) return;
  const Node* const pfb = Resources::load<Node>(cResName);
  if (!pfb)
    return Log::error("There is no template \"UISplashAndTitle\": no splash screen is shown");
  Node::instantiate(pfb);
  // Instantiating runs onWake, which sets the live component; it is still empty if the template
  // lacks this component.
  if (!*live<UISplashAndTitle> || !(*live<UISplashAndTitle>)->txtVersion) return;
  const PrefabAssets* const shared = PrefabAssets::Instance();
  // During a review the label keeps the template's text.
  if (shared && !QuvLua::QelCsProxy::Instance()->InReview()) {
    (*live<UISplashAndTitle>)->txtVersion->text(shared->version);
  }
}

void UISplashAndTitle::Close() {
  if (*live<UISplashAndTitle>) (*live<UISplashAndTitle>)->node().destroy();
}

void UISplashAndTitle::SetCopyrights() {
  const std::string channel = ServerConfig::ChannelId();
  const ServerConfig* const config = AssetsHelper::Instance()->SvConfig();
  if (!*live<UISplashAndTitle> || !(*live<UISplashAndTitle>)->goCopyrights || !config ||
      channel.empty())
    return;
  // The setting lists channels split by '|': with "a|b", channel "b" shows the notice and "ab"
  // doesn't, as whole names are compared.
  const auto channels = text::split(config->copyrights, '|');
  if (std::find(channels.begin(), channels.end(), channel) == channels.end()) return;
  (*live<UISplashAndTitle>)->goCopyrights->active(true);
}

bool UISplashAndTitle::HasVersion() {
  const Ref<Label> version =
      *live<UISplashAndTitle> ? (*live<UISplashAndTitle>)->txtVersion : Ref<Label>();
  // A hidden or empty label counts as no version.
  return version && version->node().activeInScene() && !version->text().empty();
}

void UISplashAndTitle::onWake() {
  *live<UISplashAndTitle> = this;
  node().survivesScenes = true;
}

void UISplashAndTitle::onStart() {
  SetCopyrights();
  if (goTitle) goTitle->active(false);
}

}  // namespace QuvUI
