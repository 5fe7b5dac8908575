/*
 * Builds the classroom screen: a backdrop, a stack of lesson boards inside one shared area, a
 * catcher for swipes, and the teacher, header and button over them. Classroom makes one board for
 * each row of Lessons and hands the panel the area, the number of boards and the drag handler it
 * pages with. The parts are made from back to front.
 */
using System.Linq;
using Engine;

namespace Yarv.SampleWorld;

/// <summary>わし先生 teaches before boards that are drawn down one after another.</summary>
public static class ClassroomScreen
{
    const int Depth = 60;
    const float PageHeight = 1024;

    static readonly Lettering Chalk = new(26, 0.045f, Palette.White);

    static readonly (string Title, string Text, string Next)[] Lessons =
    [
        ("1時間目　歩く・とぶ", "ゆびを すべらせて 歩き、\n上に はじいて とぶ。", "黒板を 下げると 2時間目"),
        ("2時間目　たたかう", "タップすると、こうげき。\nとまったら、もう一度 タップ！", "もう一つ 下げると 3時間目"),
        ("3時間目　交代", "長おしで なかまと 交代。\nとくいな武器は 人それぞれ。", "つづきは 校庭で"),
    ];

    public static PanelArea Classroom(Kit kit)
    {
        var panel = kit.Screen<PanelArea>("PanelArea");
        panel.Depth = Depth;
        kit.Picture(panel, "hub/classroom", Place.Fill());
        panel.Area = kit.Box(panel, "boards", Place.Fill());
        panel.StageNum = Lessons.Length;
        foreach (var (i, lesson) in Lessons.Index())
        {
            // Each board stands one PageHeight above the one before, with tops at 100, -924 and
            // -1948. Lowering the area by 1024 therefore brings the next board to where the last
            // one stood. Pictures count from 1, the index from 0.
            var board = kit.Picture(panel.Area, $"hub/lesson_{i + 1}", Place.Top(100 - i * PageHeight));
            kit.Text(board, lesson.Title, Chalk with { Size = 32 }, Place.Strip(34, 44, 30, 30));
            kit.Paragraph(board, lesson.Text, Chalk, Place.Strip(346, 84, 40, 40), TextAlignment.UpperCentre);
            kit.Text(board, lesson.Next, Chalk with { Size = 20, Colour = Palette.Yuzu.Light }, Place.Strip(490, 30, 30, 30), TextAlignment.MiddleRight);
        }

        panel.SwipeArea = kit.Make<HitArea>(panel, "swipes", Place.Fill()).Add<PointerDragHandler>();
        kit.Picture(panel, "hub/teacher", Place.BottomLeft(4, 118));
        kit.Header(panel, "教室", "help_book");
        kit.Button(panel, "校庭で ためす", Place.BottomRight(18, 146).Sized(280, 76), panel.OnClick, ButtonKind.Main);
        return panel;
    }
}
