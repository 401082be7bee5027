#!/usr/bin/env python3
"""Compares the description of every class with its header: no public field may be missing or out of
order. Names are data here, so a forgotten field would silently stay empty.

It reads the plain subset of C++ that this project's headers use, formatted by clang-format.
"""
import functools
import pathlib
import re
import sys

ROOT = pathlib.Path(__file__).resolve().parent.parent
SOURCES = ROOT / "src"
OPEN, CLOSE = "({[", ")}]"


class Scope:
    """A class, struct or namespace, with what its body declares."""

    def __init__(self, kind, name, outer, bases=()):
        self.kind, self.name, self.outer, self.bases = kind, name, outer, list(bases)
        self.fields, self.statics = [], []  # names of the public ones, in order
        self.callbacks = set()  # names given to callback types
        self.described = False

    def path(self):
        """From its namespace on: Outer::Inner."""
        inside = self.outer.path() + "::" if self.outer.kind != "namespace" else ""
        return inside + self.name


def without_comments(text):
    text = re.sub(r'//[^\n]*|/\*.*?\*/|("(?:\\.|[^"\\])*")', lambda m: m.group(1) or " ", text, flags=re.S)
    return re.sub(r"^\s*#(.*\\\n)*.*$", "", text, flags=re.M)


def without_angles(text):
    """Blanks template arguments, so that their commas and parentheses do not count."""
    text = re.sub(r"operator(<=>|<<|<=|<|->|>>|>=|>)", lambda m: "operator" + "_" * len(m[1]), text)
    text = text.replace("->", "  ")
    out, depth = [], 0
    for char in text:
        depth += char == "<"
        out.append(" " if depth else char)
        depth = max(0, depth - (char == ">"))
    return "".join(out)


def split_commas(text):
    parts, depth, start = [], 0, 0
    for at, char in enumerate(without_angles(text)):
        depth += (char in OPEN) - (char in CLOSE)
        if char == "," and depth == 0:
            parts.append(text[start:at].strip())
            start = at + 1
    return [part for part in [*parts, text[start:].strip()] if part]


def declarations(body):
    """Splits a scope into its declarations; a block stays with the text before it."""
    at, start, depth = 0, 0, 0
    while at < len(body):
        char = body[at]
        if char == '"':
            at = re.compile(r'"(?:\\.|[^"\\])*"').match(body, at).end()
            continue
        depth += (char in OPEN) - (char in CLOSE)
        text = body[start:at + 1].strip()
        ends = depth == 0 and (
            char == ";"
            or char == ":" and text in ("public:", "protected:", "private:")
            or char == ")" and re.fullmatch(r"DESCRIBED\(\w+\)", text)
            or char == "}" and ends_without_semicolon(text))
        if ends:
            if text.strip(";"):
                yield text.rstrip(";").strip()
            start = at + 1
        at += 1


def ends_without_semicolon(text):
    """Namespaces and function bodies do; classes and initialised fields go on to their semicolon."""
    if re.match(r"(inline )?namespace\b|template\b[^;{]*\)[^;{]*\{", text):
        return True
    head = without_angles(text[:text.index("{")])
    return "(" in head.split("=")[0] and not re.match(r"(class|struct|enum|template)\b", text)


def parse(body, scope, found):
    public = scope.kind != "class"
    for text in declarations(body):
        if text in ("public:", "protected:", "private:"):
            public = text == "public:"
        elif text.startswith("DESCRIBED("):
            scope.described = True
        elif namespace := re.match(r"(?:inline )?namespace ([\w:]*)\s*\{(.*)\}$", text, re.S):
            outer = scope.name + "::" if scope.name else ""
            inner = Scope("namespace", outer + namespace[1], None)
            found.append(inner)
            parse(namespace[2], inner, found)
        elif callback := re.match(r"using (\w+) = (Delegate|Event|Action)\b", text):
            scope.callbacks.add(callback[1])
        elif re.match(r"(template|using|typedef|friend|static_assert|extern|enum)\b", text):
            pass
        elif kind := re.match(r"(class|struct) (\w+)\s*(?:final\s*)?(?::([^{]*))?\{(.*)\}", text, re.S):
            bases = [re.sub(r"\b(public|protected|private|virtual)\b\s*", "", b) for b in split_commas(kind[3] or "")]
            one = Scope(kind[1], kind[2], scope, bases)
            one.callbacks.update(*(base.callbacks for base in found if base.name in bases))
            found.append(one)
            parse(kind[4], one, found)
        elif public and not re.match(r"(class|struct)\b[^({=]*$", text):  # not merely declared ahead
            member(text, scope)


def member(text, scope):
    flat = without_angles(text)
    paren = flat.find("(")
    first = min([at for at in (flat.find("="), flat.find("{")) if at >= 0] or [len(flat)])
    if 0 <= paren < first or re.search(r"\boperator\b", flat):
        return  # a function
    if re.match(r"(mutable )?(Delegate<|Event<|Action\b|std::(function|weak_ptr|unique_ptr)<)", text):
        return  # set by code, never by data
    if re.search(r"\w+", text)[0] in scope.callbacks:
        return
    if re.match(r"(inline )?static (inline )?(constexpr|const)\b", text):
        return
    names = scope.statics if re.match(r"(inline )?static\b", text) else scope.fields
    for part in split_commas(text):
        name = re.search(r"(\w+)\s*$", re.split("[={]", without_angles(part))[0])  # none for plain C arrays
        if name:
            names.append(name[1])


def read(header):
    top = Scope("namespace", "", None)
    found = [top]
    parse(without_comments(header.read_text()), top, found)
    return found


def sources_of(header):
    """Foo.cpp, and Foo_Upgrade.cpp where a class has several."""
    return [path for path in [header.with_suffix(".cpp"), *sorted(header.parent.glob(header.stem + "_*.cpp"))]
            if path.exists()]


def described_fields(sources):
    """Class name -> the fields that its description lists, in order."""
    found = {}
    for match in re.finditer(r"\bDESCRIBE\(([\w:]+)[^)]*\)\s*\{", sources):
        depth, end = 1, match.end()
        while depth and end < len(sources):
            depth += (sources[end] == "{") - (sources[end] == "}")
            end += 1
        listed = []
        for kind, names in re.findall(r"\b(FIELDS|PARTS|STATICS|PART)\(([^;]*?)\);", sources[match.end():end], re.S):
            names = [name.strip() for name in names.split(",")]
            listed += names[:1] if kind == "PART" else names
        found[match[1].split("::")[-1]] = found[match[1].replace("::", "_")] = listed
    return found


@functools.cache
def folder_descriptions(folder):
    """Small types may be described together in one file of their folder."""
    return described_fields(without_comments("\n".join(path.read_text() for path in folder.glob("*.cpp"))))


def check():
    faults = 0
    for header in sorted(SOURCES.rglob("*.h")):
        if header.is_relative_to(SOURCES / "engine"):
            continue  # its authors choose what data may reach
        classes = [one for one in read(header) if one.described]
        if not classes:
            continue
        own = described_fields(without_comments("\n".join(path.read_text() for path in sources_of(header))))
        listed = folder_descriptions(header.parent) | own
        for one in classes:
            have = listed.get(one.path().replace("::", "_"), listed.get(one.name))
            if have is None:
                problem = "has no DESCRIBE in its .cpp"
            elif lost := [name for name in one.fields + one.statics if name not in have]:
                problem = "does not describe " + ", ".join(lost)
            elif [name for name in have if name in one.fields] != one.fields:
                problem = "describes its fields in another order than it declares them"
            else:
                continue
            faults += 1
            print(f"{header.relative_to(ROOT)}: {one.path()} {problem}")
    return faults


if __name__ == "__main__":
    sys.exit(1 if check() else 0)
