namespace Quillmoor.Bench;

/// <param name="At">Seconds since the program was started.</param>
/// <param name="Figures">Like "frames=60 memory-mb=300".</param>
internal sealed record Note(double At, string Figures)
{
    public double this[string name] =>
        double.Parse(Figures.Split(' ').Single(figure => figure.StartsWith(name + "="))[(name.Length + 1)..], CultureInfo.InvariantCulture);
}
