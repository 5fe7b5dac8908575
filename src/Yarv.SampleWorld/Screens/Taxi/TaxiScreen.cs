using Engine;

namespace Yarv.SampleWorld;

/// <summary>The phone's list of stops.</summary>
static class TaxiScreen
{
    const float RowHeight = 78;

    public static TaxiStops Stops(Kit kit, Component screen)
    {
        var stops = kit.Make<TaxiStops>(screen, "stops", Place.Fill(0, 80));
        var list = kit.Column(stops, Place.Fill(20, 24, 6, 20));
        stops.Row = Row(kit, list.Content!);
        var none = kit.Frame(stops, "ui/card_white", Place.Middle().Sized(370, 150));
        kit.Text(none, "まだ 行き先が ありません。\n乗り場の そばへ行くと\nここに のります。", Lettering.Body, Place.Fill(16, 8, 16, 14));
        stops.NoneText = none.Object;
        return stops;
    }

    static TaxiStopRow Row(Kit kit, Component list)
    {
        var button = kit.Make<YarvParamButton>(list, "stop", Place.Strip(0, RowHeight));
        button.Add<LayoutElement>().PreferredHeight = RowHeight;
        button.ResouceSoundName = Buttons.Click;
        button.TargetTransform = kit.Box(button, "face", Place.Fill());
        button.ButtonBg = kit.Picture(button.TargetTransform, "ui/row", Place.Fill());
        kit.Icon(button.TargetTransform, "taxi", Place.Left(44).Centred(), 54);

        var row = button.Add<TaxiStopRow>();
        row.Button = button;
        row.StopName = kit.Text(button.TargetTransform, "", Lettering.Body, Place.Strip(11, 28, 84, 12), TextAlignment.MiddleLeft);
        row.Place = kit.Text(button.TargetTransform, "", Lettering.Second, Place.Strip(43, 24, 84, 12), TextAlignment.MiddleLeft);
        row.AsTemplate();
        return row;
    }
}
