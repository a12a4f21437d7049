using System.Security.Cryptography;
using System.Text;
using Xunit.Abstractions;
using Xunit.Sdk;

namespace Torvane0.Tests.Support;

/// <summary>
/// Tests run in an order that depends only on their names and on TORVANE_TEST_SEED, so that any run can be repeated.
/// TORVANE_TEST_SHARE=2/4 runs the second quarter of them, for playing a project in several processes.
/// </summary>
public sealed class TestOrder : ITestCollectionOrderer, ITestCaseOrderer
{
    private static readonly string Seed = Environment.GetEnvironmentVariable("TORVANE_TEST_SEED") ?? "";

    private static readonly uint[] Share =
        [.. (Environment.GetEnvironmentVariable("TORVANE_TEST_SHARE") ?? "1/1").Split('/').Select(uint.Parse)];

    public static bool IsInThisShare(ITestCase test) => PlaceOf(test.TestMethod.Method.Name) % Share[1] == Share[0] - 1;

    public IEnumerable<ITestCollection> OrderTestCollections(IEnumerable<ITestCollection> collections) =>
        collections.OrderBy(collection => PlaceOf(collection.DisplayName));

    public IEnumerable<T> OrderTestCases<T>(IEnumerable<T> tests) where T : ITestCase => tests.OrderBy(test => PlaceOf(test.DisplayName));

    private static uint PlaceOf(string name) => BitConverter.ToUInt32(SHA256.HashData(Encoding.UTF8.GetBytes(Seed + name)));
}
