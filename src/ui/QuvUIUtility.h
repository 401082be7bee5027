/*
 * Declares QuvUIUtility and the value record that its comparison helpers return.
 */
#pragma once

/* Declared ahead because the alias in QuvUIUtility names it before its definition. */
struct QuvUIUtility_CompValRef;

struct QuvUIUtility {
  using CompValRef = QuvUIUtility_CompValRef;
  struct ItemPrefabDlg {
    DESCRIBED(ItemPrefabDlg)
  };
  DESCRIBED(QuvUIUtility)
};

struct QuvUIUtility_CompValRef {
  DESCRIBED(QuvUIUtility_CompValRef)
};
