using System.Text;

namespace Quillmoor;

/// <summary>For developers: says every five seconds of which types there are more or fewer objects than before.</summary>
public sealed class ObjectCountProfiler
{
    private const float Period = 5;

    private FrameTask? printTask;
    private List<KeyValuePair<string, int>>? oldDetectedObjects, newDetectedObjects;

    /// <summary>Starts anew: the first sample has nothing to be compared with.</summary>
    public void Show()
    {
        Kill();
        printTask = Game.Run(PrintRepeatedly());
    }

    public void Hide() => Kill();

    /// <summary>Lists the types whose number has changed, and by how much all numbers together have.</summary>
    public static string Compare(IReadOnlyCollection<KeyValuePair<string, int>> before, IReadOnlyCollection<KeyValuePair<string, int>> now)
    {
        Dictionary<string, int> known = before.ToDictionary();
        StringBuilder changes = new();
        foreach ((string type, int count) in now)
            if (known.GetValueOrDefault(type) != count) changes.Append(type).Append(": ").Append(count).Append('\n');
        int total = now.Sum(pair => pair.Value), delta = total - before.Sum(pair => pair.Value);
        return $"[Total:{total} | Delta: {delta}] {changes}";
    }

    private void Kill()
    {
        printTask?.Stop();
        printTask = null;
        oldDetectedObjects = newDetectedObjects = null;
    }

    private IEnumerator<Wait> PrintRepeatedly()
    {
        while (true)
        {
            Print();
            yield return Wait.Seconds(Period);
        }
    }

    private void Print()
    {
        List<object> all = LoadedObjects.FindAll();
        PrintTransforms(all.OfType<SceneObject>());
        oldDetectedObjects = newDetectedObjects;
        newDetectedObjects =
        [
            .. all.CountBy(thing => thing.GetType().FullName!).OrderByDescending(pair => pair.Key, StringComparer.Ordinal),
        ];
        if (oldDetectedObjects is not null) Log.Info(Compare(oldDetectedObjects, newDetectedObjects));
    }

    private static void PrintTransforms(IEnumerable<SceneObject> transforms) =>
        Game.LocalLogger.Log(string.Concat(transforms.Select(part => part.Name).Order(StringComparer.CurrentCulture).Select(name => name + "\n")));
}
