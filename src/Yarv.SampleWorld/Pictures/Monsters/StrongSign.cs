using System.Linq;
using SkiaSharp;
using static Yarv.SampleWorld.Palette;

namespace Yarv.SampleWorld;

/// <summary>The little crown of strong monsters. All of a kind have room for it, and only the strong ones' picture has it painted.</summary>
static class StrongSign
{
    public const string Name = "sign";

    static readonly string[] Carriers = ["pin", "cap", "head", "shell", "body"];

    /// <summary>Sits on top of the monster, a little askew.</summary>
    public static BodyPart For(Puppet monster)
    {
        var carrier = Carriers.Select(name => monster.Parts.FirstOrDefault(part => part.Name == name)).First(part => part is not null)!;
        var (bounds, crown) = (carrier.Art.Bounds, new Cutout());
        crown.Add("M-22,4 L-27,-24 L-12,-12 L0,-31 L12,-12 L27,-24 L22,4 Q0,10 -22,4 Z", Gold, canvas =>
        {
            canvas.Dot(-12, -1, 3.2f, Coral);
            canvas.Dot(0, 1, 3.2f, Teal);
            canvas.Dot(12, -1, 3.2f, Coral);
        });
        return new(Name, crown.Through(PathExtensions.Placed(bounds.MidX, bounds.Top + 4, 1, 7)), new SKPoint(bounds.MidX, bounds.Top + 4)) { On = carrier.Name };
    }
}
