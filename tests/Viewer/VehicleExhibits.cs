using System;
using System.Collections;
using System.Numerics;
using Yarv;
using Yarv.SampleWorld;

namespace Viewer;

/// <summary>Taxi and bus swim on the spot. Their doors open and close.</summary>
static class VehicleExhibits
{
    public static void Show(Stage stage)
    {
        new SampleContent().Open();
        SoundManager.CreateObject();
        stage.Camera.Size = 11;
        stage.Camera.Background = Palette.Sky.ToColor();
        ReadOnlySpan<(RideVehicle Template, float Y)> vehicles =
            [(Vehicles.Dolphin("taxi", ""), 4), (Vehicles.Dolphin("hire", "_hire"), -2), (Vehicles.Whale(), -8)];
        foreach (var (template, y) in vehicles)
        {
            var vehicle = EngineObject.Instantiate(template);
            vehicle.Transform.Position = new Vector3(0, y, 0);
            vehicle.Setup();
            vehicle.Run(Move(vehicle));
        }
    }

    static IEnumerator Move(RideVehicle vehicle)
    {
        for (var isOpen = true; ; isOpen = !isOpen)
        {
            vehicle.Get<Animator>()!.Set(AnimationID.IsActive, isOpen);
            for (var door = 0; door < vehicle.DoorTransform.Length; door++)
                vehicle.SlideDoor(door, isOpen);
            yield return Wait.Seconds(2);
        }
    }
}
