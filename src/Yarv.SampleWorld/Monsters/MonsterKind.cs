using System.Collections.Generic;
using System.Linq;
using Yarv.WebAPI.Model;

namespace Yarv.SampleWorld;

/// <summary>
/// A kind of monster with all that belongs to it: its row, its skills and what it shoots, its mind, how it moves, and how it looks.
/// Each is a class in a file of its own, from which the tables follow. Its number also names its model, its motions and the graph that steers it.
/// </summary>
abstract class MonsterKind : MonsterFigure
{
    public static readonly IReadOnlyList<MonsterKind> All = [.. Book.Find<MonsterKind>().OrderBy(static kind => kind.Id)];

    /// <inheritdoc/>
    protected MonsterKind(int id, float muzzleX, float muzzleY, params FigureBone[] points) : base(id, muzzleX, muzzleY, points)
    {
    }

    public abstract Monsters.Monster Row { get; }

    /// <summary>With a crown, and rare, as stickers are.</summary>
    public virtual bool HasStrongOnes => true;

    /// <summary>All that players meet of it.</summary>
    public virtual IEnumerable<Monsters.Monster> Rows => HasStrongOnes ? [Row, StrongOne] : [Row];

    /// <summary>The weapon that hurts it more than others, and the one that hurts it less.</summary>
    public virtual (WeaponType Weak, WeaponType Borne) Weakness => default;

    public virtual int Voice => MonsterVoices.Box;

    public abstract IReadOnlyList<MonsterSkill> Skills { get; }

    Monsters.Monster StrongOne =>
        Row with { Id = Id + Monsters.Strong, Name = $"キラ{Row.Name}", Hp = Row.Hp * 3 / 2, Atk = Row.Atk * 5 / 4, Style = 1, IsStrong = true };

    public static MonsterKind? Find(int id) => All.FirstOrDefault(kind => kind.Id == id);

    /// <summary>Adds its body, its moves and its mind: a call of <see cref="MonsterContent.Add{T}"/>.</summary>
    public abstract void AddTo(WorldBuilder world);

    /// <summary>It faces right, with its feet at the origin. Strong ones wear their crown on the part that is called head, cap, shell or body.</summary>
    public abstract Puppet Draw();

    /// <summary>A strong one that is large enough to end a dungeon.</summary>
    protected Monsters.Monster Giant(int id, string name, int hp, int atk) => StrongOne with { Id = id, Name = name, Hp = hp, Atk = atk, Scale = 200 };
}
