// The alliance's banner above its castle.
#pragma once

#include "ui/above_objects/QELObjectUI.h"

class Image;

class EmpireBadge : public QELObjectUI {
 public:
  void Init(float yOffset, const std::string& spriteName);
  void UpdateWorldPos() override;
  void Clear() override;

 private:
  // Looked up once in the object UI and dropped in Clear, so the next Init searches again.
  Ref<Image> mEmpireBadge;
  DESCRIBED(EmpireBadge)
};
