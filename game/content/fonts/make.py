#!/usr/bin/env python3
"""Makes the font files beside this script out of the original fonts. Needed only to take a newer version of them.

    apt-get install python3-pil unifont xfonts-efont-unicode fonts-arphic-uming && npm pack @expo-google-fonts/press-start-2p && tar xzf expo-google-fonts-press-start-2p-*.tgz
    /usr/bin/python3 make.py package/400Regular/PressStart2P_400Regular.ttf

A font file holds, all numbers lowest byte first:
    "PXF1", then one byte each: rows of a letter's cell, rows above the baseline, pixels from line to line;
    u16 number of ranges; for each range: u16 first character, u16 number of characters, u8 width in pixels;
    then the letters of all ranges, one after another: rows from the top, each in whole bytes, the leftmost pixel in the highest bit.
"""
import gzip
import io
import struct
import sys
import unicodedata

from PIL import Image, ImageDraw, ImageFont

UNIFONT = "/usr/share/unifont/"
SMALL = gzip.open("/usr/share/fonts/X11/misc/b12.pcf.gz").read()
KOREAN = gzip.open("/usr/share/fonts/X11/misc/f16.pcf.gz").read()
SMALL_SIMPLIFIED = "/usr/share/fonts/truetype/arphic/uming.ttc"

# Latin, Greek, Cyrillic, Vietnamese; punctuation to dingbats; kana, Chinese characters, Korean syllables; full-width forms.
WANTED = [(0x20, 0x24F), (0x2B0, 0x2FF), (0x370, 0x52F), (0x1E00, 0x1EFF), (0x2010, 0x27BF), (0x2E80, 0x33FF), (0x4E00, 0x9FFF),
          (0xAC00, 0xD7A3), (0xF900, 0xFAFF), (0xFE30, 0xFE4F), (0xFF01, 0xFFEE), (0xFFFD, 0xFFFD)]

# In Unicode's words: an accent above its letter, and the two strokes of "が".
ABOVE = 230
VOICED = "\u3099"

# Small Japanese characters with more strokes than their cell has room for; the other font leaves some out.
CROWDED = "圈孵恢糟翻鼠"

# Small Korean syllables whose parts run together: above that row another one goes in, as the last one is free.
TOUCHING = {"추츄투튜후휴": (6, 0), "불붉붙": (4, 0), "볼블": (2, 0b010000000100)}

# Korean syllables with a stray pixel or more, the row where, and how it should be.
STRAY = {"납": (12, 0b0010000000010000), "봉": (1, 0b0001000000001000), "셈": (1, 0b0000000000000100),
         "쌍": (14, 0b0001100000011000)}

# Over "й" the heading font has only a bar.
BREVE = bytes([0b01000100, 0b00111000])

# Full-width signs that Chinese writes at the left of their cell, and how far they stand from there in the Japanese font.
LEFT_IN_CHINESE = {"！": 5, "：": 4, "；": 4, "？": 3}


def is_wanted(character):
    return any(first <= character <= last for first, last in WANTED)


def is_in(character, encoding):
    try:
        return bool(chr(character).encode(encoding))
    except UnicodeEncodeError:
        return False


def write(name, letters, rows, baseline, line):
    """letters: character -> (width, bytes)"""
    ranges = []
    for character in sorted(letters):
        width = letters[character][0]
        if ranges and ranges[-1][0] + ranges[-1][1] == character and ranges[-1][2] == width:
            ranges[-1][1] += 1
        else:
            ranges.append([character, 1, width])
    with open(name, "wb") as out:
        out.write(b"PXF1" + bytes([rows, baseline, line]) + struct.pack("<H", len(ranges)))
        for found in ranges:
            out.write(struct.pack("<HHB", *found))
        for character in sorted(letters):
            out.write(letters[character][1])
    print(name, len(letters), "letters in", len(ranges), "ranges")


def read_hex(name):
    letters = {}
    for line in open(UNIFONT + name):
        code, digits = line.strip().split(":")
        if is_wanted(int(code, 16)):
            letters[int(code, 16)] = (len(digits) // 4, bytes.fromhex(digits))
    return letters


def moved(letter, left, down):
    width, rows = letter
    blank = bytes(2 * down)
    return width, blank + b"".join((int.from_bytes(rows[i:i + 2], "big") << left & 0xFFFF).to_bytes(2, "big") for i in range(0, len(rows) - 2 * down, 2))


def read_font(name, size, up, down, characters):
    """Letters that fill a square of that size."""
    font = ImageFont.truetype(name, size)
    missing = bytes(font.getmask("\uFFFE", mode="1"))
    letters = {}
    for character in characters:
        text = chr(character)
        if not is_wanted(character) or font.getlength(text) != size or bytes(font.getmask(text, mode="1")) == missing:
            continue
        picture = Image.new("1", (size, up + down))
        ImageDraw.Draw(picture).text((0, up), text, font=font, fill=1, anchor="ls")
        letters[character] = (size, picture.tobytes())
    return letters


def with_whole_capitals(letters):
    """The heading font squeezes capitals to make room for their accents. The cell has that room above them."""
    whole = dict(letters)
    for character, (width, rows) in letters.items():
        letter, *accents = unicodedata.normalize("NFD", chr(character))
        if letter.isupper() and ord(letter) in letters and [unicodedata.combining(accent) for accent in accents] == [ABOVE]:
            accent = rows[3:5].rstrip(b"\0").rjust(2, b"\0")
            whole[character] = (width, accent + b"\0" + letters[ord(letter)][1][3:])
    return whole


def with_clear_voice_marks(letters):
    """The Japanese font draws the two strokes of "ば" as a tiny ring: it reads as "ぱ"."""
    clear = dict(letters)
    for character, (width, rows) in letters.items():
        if unicodedata.normalize("NFD", chr(character))[1:] != VOICED:
            continue
        rows = [int.from_bytes(rows[i:i + 2], "big") for i in range(0, 32, 2)]
        rings = [(y, x) for y in range(8) for x in range(8) if [row >> x & 0b111 for row in rows[y:y + 3]] == [0b010, 0b101, 0b010]]
        (y, x), = rings
        for i, strokes in enumerate((0b101, 0b101, 0)):
            rows[y + i] = rows[y + i] & ~(0b111 << x) | strokes << x
        clear[character] = (width, b"".join(row.to_bytes(2, "big") for row in rows))
    return clear


text = read_hex("unifont.hex")
japanese = with_clear_voice_marks(read_hex("unifont_jp.hex"))
# Their Korean syllables hover at different heights. This font has the common ones, and all stand on one line.
korean = read_font(io.BytesIO(KOREAN), 16, up=14, down=2, characters=range(0xAC00, 0xD7A4))
for syllable, (row, pixels) in STRAY.items():
    width, rows = korean[ord(syllable)]
    korean[ord(syllable)] = (width, rows[:2 * row] + pixels.to_bytes(2, "big") + rows[2 * row + 2:])
# Strokes that end in the last column would run into those of the next syllable: they end a pixel earlier.
korean = {c: (width, bytes(byte & 0xFE if i % 2 else byte for i, byte in enumerate(rows))) for c, (width, rows) in korean.items()}
text.update(korean)
japanese.update(korean)
# The full-width forms of the first are the narrow ones, each pixel doubled.
text.update((c, japanese[c]) for c in range(0xFF01, 0xFF5F))
for sign, left in LEFT_IN_CHINESE.items():
    text[ord(sign)] = moved(text[ord(sign)], left, 0)
# These stand on the line, not above it.
for sign, left, down in (("、", 2, 4), ("。", 2, 3)):
    text[ord(sign)] = japanese[ord(sign)] = moved(text[ord(sign)], left, down)
write("Text.pxf", text, rows=16, baseline=14, line=16)
write("TextJapanese.pxf", {c: letter for c, letter in japanese.items() if text.get(c) != letter}, rows=16, baseline=14, line=16)

heading = read_font(sys.argv[1], 8, up=11, down=3, characters=range(0x21, 0x2700))
heading[0x20] = (8, bytes(14))
heading = with_whole_capitals(heading)
for letter, top in (("Й", 0), ("й", 2), ("Ў", 0), ("ў", 2)):
    width, rows = heading[ord(letter)]
    heading[ord(letter)] = (width, bytes(top) + BREVE + b"\0" + rows[top + 3:])
write("Heading.pxf", heading, rows=14, baseline=10, line=12)

# The small font knows Chinese characters as far as Japanese has them, and only shrinks the simplified ones.
wide = read_font(io.BytesIO(SMALL), 12, up=10, down=2, characters=range(0x3001, 0xFFEF))
for syllables, (above, row) in TOUCHING.items():
    for syllable in syllables:
        width, rows = wide[ord(syllable)]
        wide[ord(syllable)] = (width, rows[:2 * above] + (row << 4).to_bytes(2, "big") + rows[2 * above:-2])
simplified = [c for c in range(0x3001, 0xFFEF) if is_in(c, "gb2312") and (c not in wide or not is_in(c, "shift_jis") or chr(c) in CROWDED)]
write("HeadingWide.pxf", {c: letter for c, letter in wide.items() if c not in simplified}, rows=12, baseline=10, line=12)
write("HeadingSimplified.pxf", read_font(SMALL_SIMPLIFIED, 12, up=11, down=1, characters=simplified), rows=12, baseline=10, line=12)
