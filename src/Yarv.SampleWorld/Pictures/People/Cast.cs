/*
 * Defines the fixed looks from which people are drawn: pupils, staff, dressed-up variants of one
 * pupil and two mannequins. Each look joins a haircut, an outfit, colours, a face mark and perhaps
 * a hat, and HumanDrawing turns it into pieces. Static fields are initialised from top to bottom,
 * so shared tones and outfits must stay above the looks that use them, and the looks above the
 * lists. Hat names must be ones that HatDrawing.Get knows, or building the head throws.
 */
using System.Collections.Generic;
using System.Linq;
using static Yarv.SampleWorld.Palette;

namespace Yarv.SampleWorld;

/// <summary>The pupils and the staff.</summary>
public static class Cast
{
    static readonly Tone Tanned = new(0xF7CBA0, 0xD68F66);
    static readonly Tone Wooden = new(0xF0D2A6, 0xC99F6C);
    /// <summary>
    /// Only the colours named here become paper-like; the rest, such as the socks, stay those of
    /// the uniform. The boy's mannequin changes nothing but the bottom.
    /// </summary>
    static readonly Outfit Plain = Outfit.Uniform with { Cloth = Paper, Trim = Cream, Tie = Paper, Lower = Paper, Shoes = Paper };
    static readonly Tone WhiteTone = new(0xF2F0F6, 0xB9B5CC);

    /// <summary>
    /// Cutter and Reporter are copies of this look made with "with", so a change of hair, eyes or
    /// mark here reaches them too.
    /// </summary>
    public static readonly Look Hinata = new("hinata", HairCut.PonyTail, Outfit.Uniform)
    {
        IsGirl = true, Hair = new(0xF7A24B, 0xC9603A), Eyes = Teal, Mark = FaceMark.Clip,
    };

    /// <summary>ひなた as she works with paper.</summary>
    public static readonly Look Cutter = Hinata with
    {
        Name = "cutter", Hat = "beret",
        Outfit = new(TopKind.Blazer, BottomKind.Shorts)
        {
            Cloth = new(0x6A55B8, 0x463A7C), Tie = Yuzu, Lower = new(0x46506E, 0x2E3450), LowerLine = Yuzu, Shoes = Violet,
        },
    };

    /// <summary>ひなた as she writes for the school's paper.</summary>
    public static readonly Look Reporter = Hinata with
    {
        Name = "reporter", Hat = "paper_helmet",
        Outfit = new(TopKind.Coat, BottomKind.Trousers)
        {
            Cloth = new(0xC98F5A, 0x8E5F3C), Tie = Coral, Lower = Board, LowerLine = Cream, Shoes = Coral,
        },
    };

    public static readonly Look Sota = new("sota", HairCut.Spiky, Outfit.Hoodie)
    {
        Skin = Tanned, Hair = new(0x4B5FA8, 0x2F3673), Eyes = Rgb(0xC7572F), Mark = FaceMark.Plaster,
    };

    /// <summary>
    /// The brush shows only while Hat is null; AddMark in HumanDrawing leaves it out under a hat.
    /// </summary>
    public static readonly Look Tsumugi = new("tsumugi", HairCut.Cloud,
        Outfit.Uniform with { Cloth = Violet, Tie = Coral, Lower = new(0x3F6F9E, 0x2A4B78), LowerLine = Cream, Shoes = Sky })
    {
        IsGirl = true, Skin = new(0xFFE7D2, 0xF2B5A2), Hair = new(0xF9BBD0, 0xCC7FA6), Eyes = Violet.Shade, Mark = FaceMark.Brush,
    };

    public static readonly Look Riku = new("riku", HairCut.Knot,
        Outfit.UniformTrousers with { Cloth = Coral, Tie = Sky, Lower = new(0x46506E, 0x2E3450), Shoes = Cream })
    {
        Skin = new(0xE9B48A, 0xBE7D58), Hair = new(0x4A6B60, 0x2C453F), Eyes = Leaf.Shade,
    };

    /// <summary>
    /// The moustache also gives thick brows in the hair's base colour, here white.
    /// </summary>
    public static readonly Look Washi = new("washi", HairCut.Wings, Outfit.Coat)
    {
        Skin = Tanned, Hair = WhiteTone, Eyes = Ink.Shade, Mark = FaceMark.Moustache,
    };

    /// <summary>
    /// With an apron, Tie colours the apron itself and Cloth the shirt beneath, so this is a wooden
    /// brown apron over a green shirt.
    /// </summary>
    public static readonly Look Dan = new("dan", HairCut.Swept, Outfit.Apron with { Tie = Wood, Cloth = Leaf })
    {
        Skin = new(0xE9B48A, 0xBE7D58), Hair = new(0x8A5A3C, 0x5C3A2C), Eyes = Rgb(0x8A5A3C), Mark = FaceMark.Stubble, Hat = "bandana",
    };

    public static readonly Look Chiyo = new("chiyo", HairCut.PonyTail,
        Outfit.Apron with { Bottom = BottomKind.Skirt, Cloth = Coral, Tie = Cream, Lower = new(0x51478A, 0x352C63), Shoes = Teal })
    {
        IsGirl = true, Skin = new(0xFFDCBF, 0xEDA488), Hair = new(0x8A6BD0, 0x5A43A0), Eyes = Rgb(0xC7572F), Mark = FaceMark.Clip,
        Hat = "scarf",
    };

    public static readonly Look Kei = new("kei", HairCut.Bob,
        Outfit.Uniform with { Cloth = new(0x5B6FB5, 0x3A4785), Tie = Teal, Lower = Board, Shoes = Board })
    {
        IsGirl = true, Hair = new(0x9C6B4E, 0x6B4436), Eyes = Leaf.Shade, Mark = FaceMark.Glasses,
    };

    public static readonly Look Zara = new("zara", HairCut.Receding,
        Outfit.Coat with { Cloth = new(0x5E9E94, 0x3B6F6B), Tie = Yuzu, Lower = new(0xB9A27E, 0x86704F), Shoes = Board })
    {
        Skin = new(0xE9B48A, 0xBE7D58), Hair = WhiteTone, Eyes = Ink.Shade, Mark = FaceMark.Beard, Hat = "straw",
    };

    /// <summary>
    /// The coat ends about 13 units above the skirt's hem (y = −87 against −74 in the middle), so
    /// the violet skirt and its line show below it.
    /// </summary>
    public static readonly Look Oriha = new("oriha", HairCut.Long,
        Outfit.Coat with { Bottom = BottomKind.Skirt, Cloth = Board, Tie = Coral, Lower = Violet, LowerLine = Yuzu, Shoes = Coral })
    {
        IsGirl = true, Skin = new(0xFFE7D2, 0xF2B5A2), Hair = new(0x4C4470, 0x2F294D), Eyes = Coral.Shade, Mark = FaceMark.PaperCrane,
    };

    /// <summary>On whom the craft room shows clothes.</summary>
    public static readonly Look GirlMannequin = new("girl_mannequin", HairCut.Bob, Plain) { IsGirl = true, Skin = Wooden, Hair = Wooden, Eyes = Wood };

    /// <inheritdoc cref="GirlMannequin"/>
    public static readonly Look BoyMannequin = new("boy_mannequin", HairCut.Swept, Plain with { Bottom = BottomKind.Trousers })
    {
        Skin = Wooden, Hair = Wooden, Eyes = Wood,
    };

    /// <summary>
    /// The variants Cutter and Reporter and the mannequins are in neither list, so All does not
    /// yield them.
    /// </summary>
    public static readonly IReadOnlyList<Look> Pupils = [Hinata, Sota, Tsumugi, Riku];
    public static readonly IReadOnlyList<Look> Staff = [Washi, Dan, Chiyo, Kei, Zara, Oriha];

    /// <summary>
    /// Joined lazily at each reading, pupils first: four and then six, ten looks in all.
    /// </summary>
    public static IEnumerable<Look> All => Pupils.Concat(Staff);
}
