/*
 * Replaces each layer of xUnit's execution so that the innermost can choose the synchronization
 * context of the test method. Executor filters and wraps the cases, Case picks CaseRunner or
 * TheoryRunner, both create a Runner, and that creates an Invoker. The layers between only pass
 * their arguments down so that the next one is ours. Invoker does the work: CreateTestClass notes
 * the context that the fixture's constructor leaves behind, and CallTestMethod, which runs later,
 * applies it.
 */
using System.Reflection;
using Xunit.Abstractions;
using Xunit.Sdk;

// The frame loop and the stores are static, so tests take turns.
[assembly: CollectionBehavior(DisableTestParallelization = true)]

namespace Torvane0.Tests.Support;

/// <summary>
/// The test runner wraps each test in a synchronization context of its own, which would delay every await by a frame.
/// This one gives a test whose fixture has reset the frame loop the loop's context instead, as the game has it.
/// </summary>
public sealed class FrameLoopFramework(IMessageSink sink) : XunitTestFramework(sink)
{
    protected override ITestFrameworkExecutor CreateExecutor(AssemblyName name) =>
        new Executor(name, SourceInformationProvider, DiagnosticMessageSink);

    private sealed class Executor(AssemblyName name, ISourceInformationProvider sources, IMessageSink sink)
        : XunitTestFrameworkExecutor(name, sources, sink)
    {
        /// <summary>
        /// The share is decided by the method's name alone, so all rows of a theory run in the same
        /// process. With a share of 2/4, a case stays when its hash modulo 4 is 1.
        /// </summary>
        protected override void RunTestCases(
            IEnumerable<IXunitTestCase> cases, IMessageSink results, ITestFrameworkExecutionOptions options) =>
            base.RunTestCases([.. cases.Where(TestOrder.IsInThisShare).Select(Wrap)], results, options);

        /// <summary>
        /// An ExecutionErrorTestCase reports its own message when run; wrapped, it would call the
        /// test method instead.
        /// </summary>
        private IXunitTestCase Wrap(IXunitTestCase test) => test is ExecutionErrorTestCase ? test : new Case(DiagnosticMessageSink, test);
    }

#pragma warning disable xUnit3001 // Made just before it runs and never serialized.
    private sealed class Case(IMessageSink diagnostics, IXunitTestCase test)
        : XunitTestCase(
            diagnostics, TestMethodDisplay.ClassAndMethod, TestMethodDisplayOptions.None, test.TestMethod, test.TestMethodArguments)
    {
        /// <summary>
        /// The type of the wrapped case decides, since Case itself is never a theory.
        /// XunitTheoryTestCase is a theory whose rows are read only at run time; rows already found
        /// at discovery are plain cases carrying their arguments.
        /// </summary>
        public override Task<RunSummary> RunAsync(
            IMessageSink sink, IMessageBus bus, object[] arguments, ExceptionAggregator errors, CancellationTokenSource cancel) =>
            test is XunitTheoryTestCase
                ? new TheoryRunner(test, arguments, sink, bus, errors, cancel).RunAsync()
                : new CaseRunner(test, arguments, bus, errors, cancel).RunAsync();
    }

    private sealed class CaseRunner(
        IXunitTestCase test, object[] arguments, IMessageBus bus, ExceptionAggregator errors, CancellationTokenSource cancel)
        : XunitTestCaseRunner(test, test.DisplayName, test.SkipReason, arguments, test.TestMethodArguments, bus, errors, cancel)
    {
        /// <summary>
        /// The new aggregator starts with the errors so far, but what this test adds stays out of
        /// the case's own.
        /// </summary>
        protected override XunitTestRunner CreateTestRunner(
            ITest one, IMessageBus to, Type type, object[] made, MethodInfo method, object[] row, string skip,
            IReadOnlyList<BeforeAfterTestAttribute> hooks, ExceptionAggregator failures, CancellationTokenSource source) =>
            new Runner(one, to, type, made, method, row, skip, hooks, new ExceptionAggregator(failures), source);
    }

    private sealed class TheoryRunner(
        IXunitTestCase test, object[] arguments, IMessageSink sink, IMessageBus bus,
        ExceptionAggregator errors, CancellationTokenSource cancel)
        : XunitTheoryTestCaseRunner(test, test.DisplayName, test.SkipReason, arguments, sink, bus, errors, cancel)
    {
        /// <summary>
        /// Called once for each data row, so the separate aggregator keeps one row's failure from
        /// counting against the next.
        /// </summary>
        protected override XunitTestRunner CreateTestRunner(
            ITest one, IMessageBus to, Type type, object[] made, MethodInfo method, object[] row, string skip,
            IReadOnlyList<BeforeAfterTestAttribute> hooks, ExceptionAggregator failures, CancellationTokenSource source) =>
            new Runner(one, to, type, made, method, row, skip, hooks, new ExceptionAggregator(failures), source);
    }

    private sealed class Runner(
        ITest test, IMessageBus bus, Type type, object[] made, MethodInfo method, object[] row, string skip,
        IReadOnlyList<BeforeAfterTestAttribute> hooks, ExceptionAggregator errors, CancellationTokenSource cancel)
        : XunitTestRunner(test, bus, type, made, method, row, skip, hooks, errors, cancel)
    {
        protected override Task<decimal> InvokeTestMethodAsync(ExceptionAggregator failures) => new Invoker(
            Test, MessageBus, TestClass, ConstructorArguments, TestMethod, TestMethodArguments, BeforeAfterAttributes, failures,
            CancellationTokenSource).RunAsync();
    }

    private sealed class Invoker(
        ITest test, IMessageBus bus, Type type, object[] made, MethodInfo method, object[] row,
        IReadOnlyList<BeforeAfterTestAttribute> hooks, ExceptionAggregator errors, CancellationTokenSource cancel)
        : XunitTestInvoker(test, bus, type, made, method, row, hooks, errors, cancel)
    {
        /// <summary>
        /// Holds the constructor's context between the two overrides. If the fixture installs none,
        /// it is simply the one the constructor ran in.
        /// </summary>
        private SynchronizationContext? _fixtureContext;

        protected override object CreateTestClass()
        {
            // The fixture's context has to be read before the runner's is put back. Without
            // putting it back, the runner's own awaits would resume through the fixture's context.
            var runnerContext = SynchronizationContext.Current;
            object fixture = base.CreateTestClass();
            _fixtureContext = SynchronizationContext.Current;
            SynchronizationContext.SetSynchronizationContext(runnerContext);
            return fixture;
        }

        protected override object CallTestMethod(object fixture)
        {
            var runnerContext = SynchronizationContext.Current;
            // This covers the method up to its first incomplete await. That await captures the
            // context, so the rest of an async test still resumes through it after the finally
            // block has restored the runner's, which happens on a throw too.
            SynchronizationContext.SetSynchronizationContext(_fixtureContext);
            try
            {
                return base.CallTestMethod(fixture);
            }
            finally
            {
                SynchronizationContext.SetSynchronizationContext(runnerContext);
            }
        }
    }
}
