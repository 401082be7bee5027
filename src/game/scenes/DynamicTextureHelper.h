// Changes the picture of one shared material, such as the ground of the home base. A picture is
// named by its resource path, or as "bundle|picture".
#pragma once

#include "engine/object/Component.h"

class Atlas;
class Bundle;
class Material;
class Node;
class Panel;
class Texture;

namespace ZVTools {

class DynamicTextureHelper : public Component {
 public:
  Ref<Material> sharedMat;
  std::vector<std::string> textures;
  bool autoLoadTexture = false;  // shows the first one from the start
  Ref<Panel> tgtPanel;
  Ref<Atlas> tgtAtlas;
  Ref<Node> normalBg;  // what the ground shows beside the picture; bosses have their own

  void SwitchTexture(int index);
  void SwitchTexture(const std::string& name);
  bool HasTexture(int index) const;  // its bundle is on this device
  void OnAssetbundleLoaded(const std::string& bundleName, Ref<Bundle> bundle);
  void RefreshUI();

  void onStart() override;
  void onDestroy() override;

 private:
  void ShowTexture(const Ref<Texture>& texture);

  Dictionary<std::string, Ref<Bundle>> mTexDict;  // bundles that were loaded here
  std::string mLastTex;
  std::string mLastBundle;  // from which that texture comes; empty for the program's own
  DESCRIBED(DynamicTextureHelper)
};

}  // namespace ZVTools
