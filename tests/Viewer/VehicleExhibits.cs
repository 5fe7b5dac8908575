/*
 * Shows three vehicles whose doors keep opening and closing, and a taxi ride of the user's main
 * character. Show makes each vehicle from its template, places it, sets it up and then runs Move
 * on it as a coroutine. Ride needs the trial stage, as it takes the camera, character and user
 * managers for granted.
 */
using System;
using System.Collections;
using System.Numerics;
using Yarv;
using Yarv.SampleWorld;

namespace Viewer;

/// <summary>Taxi and bus swim on the spot. Their doors open and close.</summary>
static class VehicleExhibits
{
    const int PaperHelmet = 620000301;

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

    /// <summary>The tallest hat has to fit in.</summary>
    public static void Ride(Stage stage) => TrialStage.Open(stage, static () =>
    {
        var taxi = EngineObject.Instantiate(Vehicles.Dolphin("taxi", ""));
        taxi.Setup();
        taxi.Object.Active = true;
        CameraManager.I.MainCamera!.Enabled = false;
        CharacterManager.I.Run(taxi.MoveAction((Human)UserManager.I.MyUser.MainChara, null));
    }, hat: PaperHelmet);

    static IEnumerator Move(RideVehicle vehicle)
    {
        // Has no end of its own; the wait in each round hands control back, without which the loop
        // would hold up the program. The first round opens, and with 2 seconds a state a full
        // cycle takes 4.
        for (var isOpen = true; ; isOpen = !isOpen)
        {
            vehicle.Get<Animator>()!.Set(AnimationID.IsActive, isOpen);
            for (var door = 0; door < vehicle.DoorTransform.Length; door++)
                vehicle.SlideDoor(door, isOpen);
            yield return Wait.Seconds(2);
        }
    }
}
