using System.Reflection;

namespace Quillmoor;

/// <summary>Every window of the game with its real texts: all methods that are marked as a <see cref="SampleAttribute"/>.</summary>
public static class WindowSamples
{
    /// <summary>By the name of the type that comes up; a variant follows it after a dot.</summary>
    public static IReadOnlyDictionary<string, Action> All { get; } = FoundIn(typeof(WindowSamples).Assembly.GetTypes());

    private static UiWindowStack Stack => MainUiConnector.Instance.WindowStack;

    /// <summary>Builds the main scene with its tables, but without a title or a login. Samples need an account besides.</summary>
    public static void BuildStage()
    {
        MainScene.Build();
        Game.PlayerData.AccountData.AccountLang = Game.Language;
        Game.InitializeSpecManagersAfterPatchLoad(noWait: true);

        // There is no server to ask; without a key, requests are dropped in silence.
        Game.NetworkEnvironment.RawClient.ApiKey = null;
        Game.GlobalObjects.GameInitializer.TitleScreen?.DestroyNow();
        MainUiConnector.Instance.LoadingScreen.Hide();
        MainUiConnector.Instance.SystemMessageController.SetStarted();
    }

    /// <summary>Takes every window away without asking it, and undoes what the error popup has done.</summary>
    public static void Clear()
    {
        while (Stack.Pop() is { } top) top.Owner.DestroyNow();
        Stack.RefreshTop();
        Game.IsExit = false;
        GameTime.Scale = 1;
    }

    /// <summary>The name of the type that a sample shows.</summary>
    public static string TypeNameOf(string sample) => sample.Split('.')[0];

    /// <summary>A callback for samples.</summary>
    public static void Nothing() { }

    internal static IReadOnlyDictionary<string, Action> FoundIn(params Type[] types)
    {
        SortedDictionary<string, Action> found = new(StringComparer.Ordinal);
        foreach (MethodInfo method in types.SelectMany(type => type.GetMethods(Layouts.OwnStatics)))
        {
            if (method.GetCustomAttribute<SampleAttribute>() is not { } sample) continue;
            string name = (sample.Shows ?? method.DeclaringType!).Name;
            found.Add(sample.Variant is null ? name : $"{name}.{sample.Variant}", method.CreateDelegate<Action>());
        }

        return found;
    }
}
