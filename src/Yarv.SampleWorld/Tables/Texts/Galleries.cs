using System.Collections.Generic;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>Music and pictures that players collect on their phone.</summary>
static class Galleries
{
    const int Illustration = 2;
    const int MusicKind = 3;

    public static IReadOnlyList<MasterGallery> Rows =>
    [
        Entry(1, MusicKind, "オンブリンのとびら", "BGM_title"),
        Entry(2, MusicKind, "きりえ学園", "BGM_school"),
        Entry(3, MusicKind, "はらっぱを行く", "BGM_plain"),
        Entry(4, MusicKind, "ノートの地平線", "BGM_highland"),
        Entry(5, MusicKind, "わすれもの倉庫", "BGM_dungeon"),
        Entry(6, MusicKind, "大王、あらわる", "BGM_area_boss02"),
        Entry(101, Illustration, "はじまりの舞台", "gallery_0001"),
        Entry(102, Illustration, "校庭にて", "gallery_0002"),
        Entry(103, Illustration, "池のほとり", "gallery_0003"),
        Entry(104, Illustration, "文化祭の夜", "gallery_0004"),
    ];

    static MasterGallery Entry(int id, int type, string title, string file) => new()
    {
        Id = id, Type = type, Title = title, FileName = file, SheetNum = 1, SerialNumber = id % 100,
    };
}
