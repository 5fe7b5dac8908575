/*
 * Lists the gallery's music, pictures, films and voice lines as rows of one table. Entry makes
 * every row; Picture and Line call it and then set what only their kind needs. The ids keep the
 * kinds apart: music from 1, pictures from 101, films from 201, voices from 301.
 */
using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>Pictures and films that players collect on their phone, and the music and voices that they can hear there.</summary>
static class Galleries
{
    /// <summary>Pictures.</summary>
    public const int FirstStage = 101, Schoolyard = 102, Pond = 103, FestivalNight = 104, OldClass = 105;

    /// <summary>Films.</summary>
    public const int Festival = 201, King = 202;

    /// <summary>
    /// The pupils' lines take the numbers from 6 on, and the last line has 10, so there is room for
    /// four pupils before two rows would share an id.
    /// </summary>
    public static IReadOnlyList<MasterGallery> Rows =>
    [
        Entry(1, GalleryType.Bgm, "オンブリンのとびら", "BGM_title"),
        Entry(2, GalleryType.Bgm, "きりえ学園", "BGM_school"),
        Entry(3, GalleryType.Bgm, "はらっぱを行く", "BGM_plain"),
        Entry(4, GalleryType.Bgm, "ノートの地平線", "BGM_highland"),
        Entry(5, GalleryType.Bgm, "わすれもの倉庫", "BGM_dungeon"),
        Entry(6, GalleryType.Bgm, "大王、あらわる", "BGM_area_boss02"),
        Picture(FirstStage, "はじまりの舞台", "gallery_0001"),
        Picture(Schoolyard, "校庭にて", "gallery_0002"),
        Picture(Pond, "池のほとり", "gallery_0003"),
        Picture(FestivalNight, "文化祭の夜", "gallery_0004"),
        Picture(OldClass, "四年一組", "gallery_0005"),
        Entry(Festival, GalleryType.Movie, "文化祭の朝", "festival"),
        Entry(King, GalleryType.Movie, "大王の出番", "king"),
        Line(1, "はじめまして、{0}です", 12),
        Line(2, "おはよう", 13),
        Line(3, "きょうの 放課後", 14),
        Line(4, "おなかが すいた", 20),
        Line(5, "工作部の じまん", 21),
        .. Pupils.All.Select(static (pupil, i) => Line(6 + i, pupil.Name + "のこと", 22 + i, pupil.BaseCharacter)),
        Line(10, "また あした", 15),
    ];

    /// <summary>
    /// The file must be among GalleryScenes.Sheets exactly once: Single throws otherwise, and then
    /// the whole list fails.
    /// </summary>
    static MasterGallery Picture(int id, string title, string file)
    {
        var row = Entry(id, GalleryType.Illust, title, file);
        // Replaces the 1 that Entry sets for everything else.
        row.SheetNum = GalleryScenes.Sheets.Single(picture => picture.File == file).Count;
        return row;
    }

    /// <param name="cue">That of the line in each pupil's voice.</param>
    /// <param name="about">The base character whom it is about.</param>
    static MasterGallery Line(int number, string title, int cue, int about = 0)
    {
        // A voice has its cue number in place of a file name.
        var row = Entry(300 + number, GalleryType.Voice, title, cue.ToString());
        row.WithoutBaseCaharaId = about;
        return row;
    }

    /// <summary>
    /// The serial number counts within a kind: 104 gives 4 and 306 gives 6. It holds up to 99
    /// entries a kind, as a hundredth would get 0.
    /// </summary>
    static MasterGallery Entry(int id, GalleryType type, string title, string file) => new()
    {
        Id = id, Type = (int)type, Title = title, FileName = file, SheetNum = 1, SerialNumber = id % 100,
    };
}
