/*
 * Builds a hidden painted inn over an evening-coloured sheet and opens one notice whose button
 * ends the program. Created sets up the game and its language before Started asks for the notice's
 * texts. The notice doesn't wait for the pictures: ShowInn reveals the inn by itself later.
 */
namespace Quillmoor;

/// <summary>Stands in the title's place when the game can't start, and says why: few players ever look at a console.</summary>
public sealed class RefusedStart(StartProblem problem) : SceneComponent
{
    private SceneObject stage = null!;

    /// <summary>For <see cref="MainScene.BuildAround"/>.</summary>
    public static SceneObject Build(StartProblem problem)
    {
        RefusedStart refusal = new(problem);
        return new("Refused start")
        {
            refusal,
            new Panel(),
            Kit.Picture("Evening", "white", PaintedLayer.StageWidth, PaintedLayer.StageHeight, Hue.Evening),
            MainTitlePanel.PaintedInn(out _).Taken(out refusal.stage).Hidden(),
        };
    }

    protected override void Created()
    {
        GameInstance.InitializeForMainGame();
        Game.PlayerData.AccountData.AccountLang = Game.Language;
    }

    protected override void Started()
    {
        Run(ShowInn());
        UiWinSimpleNotification.CreateA1(TitleTexts.Of(problem), ConstString.UI_CloseButton, GameInstance.TerminateApplication);
    }

    private IEnumerator<Wait> ShowInn()
    {
        // The stage is still hidden here, so the search must include inactive objects to find its
        // layers.
        List<PaintedLayer> layers = stage.FindAll<PaintedLayer>(inactive: true);
        layers.ForEach(layer => layer.Prepare());
        // Showing the stage only when every layer is painted keeps a half-finished inn off the
        // screen.
        yield return Wait.Until(() => layers.TrueForAll(layer => layer.IsPainted));
        stage.Active = true;
    }
}
