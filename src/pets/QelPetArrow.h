/*
 * Declares the pet projectile base and its blaze and straight variants.
 */
#pragma once

namespace QuvData {

struct QelPetArrow {
  // Virtual so that deleting a variant through a QelPetArrow pointer also runs the variant's
  // destructor.
  virtual ~QelPetArrow() = default;
  DESCRIBED(QelPetArrow)
};

struct BlazeArrow : QelPetArrow {
  DESCRIBED(BlazeArrow)
};

struct StraightArrow : QelPetArrow {
  DESCRIBED(StraightArrow)
};

}  // namespace QuvData
