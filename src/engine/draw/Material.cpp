/*
 * Makes and copies materials, and boils shader name and numbers down to the colour, grey and light
 * that Line::draw applies.
 */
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

Material::Look Material::look() const {
  Look look{color, number("_FadeLevel"), number("_Force")};
  // Without an entry the colour keeps its own alpha; 0.5 halves it, and "Move" below then leaves
  // 0.4 of it.
  if (const float* alpha = numbers.find("_Alpha")) look.color.a *= num::clamp(*alpha, 0.0f, 1.0f);
  if (shader.find("Select") != shader.npos) look.light += 0.3f;
  if (shader.find("Move") != shader.npos) look.color.a *= 0.8f;
  return look;
}
