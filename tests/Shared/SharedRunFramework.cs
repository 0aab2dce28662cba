using System.Reflection;
using Xunit.Abstractions;
using Xunit.Sdk;

namespace Quillmoor.Testing;

/// <summary>
/// Lets several processes share the tests of one assembly, as games need one each. All walk the same list, and whoever first makes a test's
/// file in the folder TEST_CLAIMS runs it, so nobody rests while a test is left. Without that variable a process runs them all.
/// </summary>
internal sealed class SharedRunFramework(IMessageSink diagnostics) : XunitTestFramework(diagnostics)
{
    public const string Name = "Quillmoor.Testing." + nameof(SharedRunFramework);

    protected override ITestFrameworkExecutor CreateExecutor(AssemblyName assemblyName) =>
        Environment.GetEnvironmentVariable("TEST_CLAIMS") is { Length: > 0 } folder
            ? new Executor(folder, assemblyName, SourceInformationProvider, DiagnosticMessageSink)
            : base.CreateExecutor(assemblyName);

    private sealed class Executor(string folder, AssemblyName name, ISourceInformationProvider sources, IMessageSink diagnostics)
        : XunitTestFrameworkExecutor(name, sources, diagnostics)
    {
        protected override async void RunTestCases(IEnumerable<IXunitTestCase> cases, IMessageSink results, ITestFrameworkExecutionOptions options)
        {
            using Runner runner = new(folder, TestAssembly, cases, DiagnosticMessageSink, results, options);
            await runner.RunAsync();
        }
    }

    private sealed class Runner(
        string folder, ITestAssembly assembly, IEnumerable<IXunitTestCase> cases, IMessageSink diagnostics, IMessageSink results,
        ITestFrameworkExecutionOptions options) : XunitTestAssemblyRunner(assembly, cases, diagnostics, results, options)
    {
        protected override async Task<RunSummary> RunTestCollectionAsync(
            IMessageBus bus, ITestCollection collection, IEnumerable<IXunitTestCase> tests, CancellationTokenSource cancellation)
        {
            RunSummary summary = new();
            foreach (IGrouping<string, IXunitTestCase> unit in tests.GroupBy(UnitOf))
            {
                if (Claim(unit.Key)) summary.Aggregate(await base.RunTestCollectionAsync(bus, collection, unit, cancellation));
            }

            return summary;
        }

        /// <summary>Tests that share a fixture stay together, so that it is built once.</summary>
        private static string UnitOf(IXunitTestCase test)
        {
            ITypeInfo testClass = test.TestMethod.TestClass.Class;
            bool hasFixture = testClass.ToRuntimeType().GetInterfaces().Any(type => type.Name == typeof(IClassFixture<>).Name);
            return hasFixture ? testClass.Name : test.UniqueID;
        }

        private bool Claim(string unit)
        {
            string path = Path.Combine(folder, unit);
            try
            {
                new FileStream(path, FileMode.CreateNew).Dispose();
                return true;
            }
            catch (IOException) when (File.Exists(path))
            {
                return false;
            }
        }
    }
}
