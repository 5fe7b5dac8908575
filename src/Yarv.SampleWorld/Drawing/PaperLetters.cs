/*
 * Writes words as pen strokes, from a table that has an SVG path for each letter it knows. Write
 * centres the word with Measure, then goes from left to right, scales each letter's square of 100
 * to the wanted size and strokes it. Both take widths from WidthOf, which keeps the measured word
 * and the written one equally long. A new letter needs an entry in the table, and one in WidthOf
 * too if it is narrow.
 */
using System.Collections.Generic;
using System.Linq;
using SkiaSharp;

namespace Yarv.SampleWorld;

/// <summary>Letters for pictures. They are strokes, since no font is on every machine.</summary>
static class PaperLetters
{
    /// <summary>Each lies in a square of 100.</summary>
    static readonly Dictionary<char, string> Strokes = new()
    {
        ['0'] = "M50,10 C22,10 22,90 50,90 C78,90 78,10 50,10 Z",
        ['1'] = "M34,28 L52,10 V90",
        ['3'] = "M26,12 H74 L48,43 C84,43 84,90 48,90 C36,90 28,85 24,76",
        ['回'] = "M14,14 H86 V88 H14 Z M36,38 H64 V64 H36 Z",
        ['ふ'] = "M44,10 L58,22 M50,34 C36,46 66,58 50,78 C44,86 36,84 32,78 M28,54 L14,76 M72,52 L88,74",
        ['く'] = "M68,10 L30,50 L68,90",
        ['び'] = "M12,26 H36 C18,46 16,86 42,86 C66,86 62,48 56,26 C62,42 72,52 86,58 M70,12 L76,22 M84,8 L90,18",
        ['き'] = "M22,26 H74 M18,46 H78 M42,10 L64,62 M66,64 C30,54 14,88 64,88",
        ['り'] = "M30,14 C28,30 28,44 33,58 M68,10 C75,42 72,74 42,92",
        ['ひ'] = "M14,24 H40 C20,46 18,88 46,88 C72,88 68,48 62,24 C68,42 76,52 92,58",
        ['な'] = "M12,28 H54 M34,10 C30,34 22,52 12,64 M66,20 L86,32 M62,40 V78 C62,92 36,92 36,78 C36,66 62,66 86,86",
        ['た'] = "M12,28 H60 M36,10 C32,40 24,70 12,90 M56,48 H88 M54,72 C56,88 72,88 90,84",
        ['そ'] = "M28,14 H72 L24,48 H86 C56,50 42,66 52,80 C58,88 66,90 74,90",
        ['う'] = "M36,10 L62,18 M26,42 C48,26 76,30 72,54 C70,74 54,86 38,92",
        ['つ'] = "M12,36 C44,20 88,18 88,48 C88,72 62,82 40,84",
        ['む'] = "M12,30 H58 M32,10 V60 C32,76 14,74 16,60 C18,48 32,52 32,64 C32,84 36,88 58,88 C78,88 82,80 80,62 M70,22 L88,38",
        ['ぎ'] = "M12,28 H62 M10,48 H66 M32,12 L54,62 M56,64 C22,54 6,88 54,88 M72,10 L78,22 M86,8 L92,18",
        ['工'] = "M20,20 H80 M50,20 V82 M10,82 H90",
        ['作'] = "M32,10 L10,48 M23,34 V90 M54,10 L38,40 M48,27 H94 M64,27 V90 M64,47 H90 M64,67 H90",
        ['部'] = "M30,8 V20 M10,20 H52 M19,27 L24,42 M43,27 L38,42 M6,44 H56 M14,57 H48 V88 H14 Z M66,12 V92 M66,14 H90 L74,42 C94,50 90,74 70,68",
        ['員'] = "M30,8 H70 V26 H30 Z M26,36 H74 V76 H26 Z M26,49 H74 M26,62 H74 M38,78 L16,94 M62,78 L86,94",
        ['わ'] = "M30,10 V90 M12,30 H40 C34,48 22,62 10,74 M30,50 C48,30 88,28 86,58 C84,78 68,86 54,88",
        ['す'] = "M10,26 H90 M56,8 V56 C56,74 30,72 32,56 C34,44 56,42 56,58 C56,76 48,86 36,92",
        ['れ'] = "M30,10 V90 M12,30 H40 C34,48 22,62 10,74 M30,52 C46,32 68,20 66,38 C64,56 58,86 72,86 C80,86 88,78 92,70",
        ['も'] = "M46,10 C42,36 36,66 42,80 C50,94 80,90 76,60 M20,32 H68 M18,54 H64",
        ['の'] = "M52,24 C50,50 40,80 24,76 C6,70 14,24 54,22 C92,22 96,78 54,88",
        ['リ'] = "M30,12 V56 M70,10 V44 C70,70 58,82 40,92",
        ['ボ'] = "M10,34 H78 M44,12 V90 L34,84 M28,52 L12,74 M60,52 L76,72 M78,10 L84,20 M90,6 L96,16",
        ['ン'] = "M20,22 L40,34 M20,86 C50,80 72,62 86,30",
        ['竜'] = "M50,6 V18 M22,20 H78 M36,24 L42,36 M64,24 L58,36 M14,40 H86 M28,50 H72 V76 H28 Z M28,63 H72 M50,40 V80 C50,92 60,92 86,90 V80",
        ['落'] = "M10,18 H90 M34,8 V28 M66,8 V28 M12,36 L22,44 M8,54 L18,62 M8,92 L22,72 M52,34 L34,54 M50,40 H78 L40,72 M50,48 L90,70 M44,72 H80 V94 H44 Z",
        ['ち'] = "M16,28 H80 M44,10 L32,52 C56,40 84,48 78,70 C74,86 54,92 36,90",
        ['て'] = "M14,24 C40,22 62,18 86,16 C56,26 42,46 46,64 C50,80 62,88 78,88",
        ['星'] = "M30,8 H70 V42 H30 Z M30,25 H70 M34,50 L18,68 M26,58 H82 M50,46 V92 M28,75 H76 M12,92 H88",
        ['倉'] = "M50,8 L10,40 M50,8 L90,40 M38,33 H62 M28,46 H74 V66 H28 M28,56 H74 M28,46 V66 C28,78 22,88 12,94 M38,76 H78 V94 H38 Z",
        ['印'] = "M40,12 L18,22 V80 H44 M18,48 H42 M56,20 H86 V64 C86,74 80,76 72,74 M56,20 V94",
        ['済'] = "M12,14 L24,24 M8,40 L20,50 M10,90 L26,64 M60,6 V18 M34,20 H92 M46,22 C56,40 72,48 92,50 M80,22 C70,40 52,50 34,54 M46,60 V74 C46,84 42,90 34,94 M78,56 V94 M46,70 H78",
        ['あ'] = "M16,26 H82 M44,8 C42,36 42,62 50,84 M68,36 C62,68 36,90 22,80 C8,66 36,44 62,48 C94,54 88,84 58,92",
        ['庫'] = "M52,6 V16 M16,18 H92 M18,18 V56 C18,74 14,86 6,94 M30,31 H90 M38,43 H80 V68 H38 Z M38,55 H80 M26,81 H94 M59,23 V96",
    };

    /// <summary>Letters that are narrower than others.</summary>
    static float WidthOf(char letter) => letter is '0' or '1' or '3' ? 0.66f : 1;

    /// <summary>
    /// Gives the width in the units of size: "10" at size 50 is (0.66 + 0.66) * 50 = 66. An empty
    /// word gives 0. It doesn't look into the table, so a letter without strokes still counts as a
    /// full one here.
    /// </summary>
    public static float Measure(string word, float size) => word.Sum(WidthOf) * size;

    /// <param name="x">Of the word's middle, like the next.</param>
    /// <param name="line">Around the strokes; 0 for none.</param>
    public static void Write(this SKCanvas canvas, string word, float x, float y, float size, SKColor colour, float weight = 0.15f, float line = 0)
    {
        // From the middle to the left edge: "10" at size 50 round x = 100 begins at 67 and ends at
        // 133.
        var left = x - Measure(word, size) / 2;
        foreach (var letter in word)
        {
            // How far this letter moves the next one along, not how large it is drawn; narrow
            // digits keep their full height.
            var width = WidthOf(letter) * size;
            // A narrow letter still lies in the middle of a full square, so the square starts left
            // of the letter's own space by half the difference. In the example the width is 33,
            // the shift 8.5, and the square goes from 58.5 to 108.5, with its middle at 83.5, as
            // is that of the space from 67 to 100. Going up by half the size centres the letter on
            // y. A letter that the table lacks throws here, after those before it have been drawn.
            using var strokes = Shapes.Svg(Strokes[letter]).At(left - (size - width) / 2, y - size / 2, size / 100);
            if (line > 0)
                canvas.Line(strokes, Palette.Ink, weight * size + 2 * line);
            // Each letter is finished before the next begins, so where two touch, the ink of the
            // later one lies over the earlier.
            canvas.Line(strokes, colour, weight * size);
            // Moves on by the same widths that Measure added up, so after the last letter this is
            // the word's right edge.
            left += width;
        }
    }
}
