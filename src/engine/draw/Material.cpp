#include "engine/draw/Material.h"

DESCRIBE(Material, Asset) { FIELDS(shader, texture, color, numbers); }

Ref<Material> Material::create(std::string shader, Ref<Texture> texture) {
  auto made = std::make_unique<Material>();
  made->shader = std::move(shader);
  made->texture = std::move(texture);
  return Asset::own(std::move(made));
}

Ref<Material> Material::copy() const {
  const Ref<Material> made = create(shader, texture);
  made->name = name;
  made->color = color;
  made->numbers = numbers;
  return made;
}
